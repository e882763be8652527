namespace Canglan.Game.Missions;

/// <summary>What a mission, or a favour, brings beside money.</summary>
[Kinds(typeof(MijiReward), typeof(EquipmentReward), typeof(BookReward), typeof(ItemReward))]
[MessagePackObject(true)]
public abstract class MissionReward
{
    public string rewardType = "";

    /// <summary>Gives it to the player.</summary>
    public abstract void OnComplet();

    /// <summary>What it is, for a card or a cell.</summary>
    public abstract ViewData GetReward();
    public abstract int GetRarity();

    /// <summary>Notes where it came from, also when the player has it already. Items in stacks carry no such note.</summary>
    public virtual void SetGainWay(string content) { }

    /// <summary>Its name in the colour of its grade, and how many there are.</summary>
    public string ResultDes()
    {
        var face = ThingFace.Of(GetReward());
        return ColorMgr.Package(face.Name, ColorMgr.GetRarityColor((Rarity)GetRarity())) + face.Amount;
    }

    public Sprite? GetSprite() => ThingFace.Of(GetReward()).Icon;

    /// <summary>Shows all about it.</summary>
    public void OnBtnClick() => ThingFace.Of(GetReward()).ShowDetial?.Invoke();
}
