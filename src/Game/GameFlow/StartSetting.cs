namespace Canglan.Game.GameFlow;

/// <summary>What somebody knows, wears and carries on the first day of a life.</summary>
public sealed class StartSetting
{
    public List<WuGongData> wuGongDatas = [];
    public List<QingGongData> qingGongDatas = [];
    public List<LianTiData> lianTiDatas = [];
    public WeaponData? wp;
    public ArmorData? head, body, shoe;
    public JewelryData? j1, j2, j3;

    public List<MiJiItem> miji = [];
    public int moneyDefaut;
    public List<EquiomentData> arInvenrtory = [];
    public List<ItemByAmount> allItems = [];

    /// Kept for lessons; nobody is given it.
    public EquiomentData? teachExample;

    /// <summary>A kit of its own for whoever asks, down to the codes of its pieces.</summary>
    public static StartSetting Setting
    {
        get
        {
            var kit = Host.Current.Content.Read<StartSetting>("StartSetting");
            EquiomentData?[] worn = [kit.wp, kit.head, kit.body, kit.shoe, kit.j1, kit.j2, kit.j3];
            foreach (var piece in worn.Concat(kit.arInvenrtory)) piece?.sncCode = Helper.GetSNCCode();
            return kit;
        }
    }
}
