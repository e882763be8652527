namespace Canglan.Game.Missions;

/// Steps of the story in slightly other words. The story itself doesn't use them.
partial class GuideSystem
{
    public void OnEnterFirstCity() => Invoke("初次进城", "初次进城_口述");
    public void Mission_City_01() => Invoke("回到城中复命", "回到城中复命_口述");
    public void Mission_City_2() => Invoke("到达江湖新秀", "到达江湖新秀_口述");
    public void Secter2() => Invoke("直捣黄龙", "直捣黄龙_口述");
}
