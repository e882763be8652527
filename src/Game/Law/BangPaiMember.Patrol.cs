namespace Canglan.Game.Law;

/// The month of somebody in a gang.
partial class BangPaiMember
{
    const int LongestStay = 3;

    /// <summary>Goes on to the next point of their round.</summary>
    public void ProcessMovement()
    {
        if (!IsAbout || !isMoving || patrolPoints.Count == 0) return;
        var from = currentLocation;
        var next = Enumerable.Range(1, patrolPoints.Count).Select(step => (patrolIndex + step) % patrolPoints.Count)
            .FirstOrDefault(point => patrolPoints[point] != from, -1);
        if (next >= 0) GoTo(next);
        else SetOutAnew();
        stayTurns = currentLocation == from ? stayTurns + 1 : 0;
        if (stayTurns >= LongestStay)
        {
            SetOutAnew();
            stayTurns = 0;
        }
    }

    /// <summary>The dead are back after a while, and nobody knows how. True when they are.</summary>
    public bool ProcessRespawn(Loc place)
    {
        if (!hasDead || --respawnTurns > 0) return false;
        (hasDead, respawnTurns, currentLocation) = (false, 0, place);
        return true;
    }

    void SetOutAnew()
    {
        patrolPoints = BangPaiWorldSpawner.GenerateRandomPath(currentLocation);
        GoTo(patrolPoints.Count > 1 ? 1 : 0);
    }

    void GoTo(int point) => (patrolIndex, currentLocation) = (point, patrolPoints[point]);
}
