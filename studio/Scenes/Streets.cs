namespace Canglan.Studio.Scenes;

/// The streets of all places, as one sees them on arrival: what stands above the signs belongs to this place alone.
static partial class Views
{
    static readonly (string Place, Action<Picture, bool> Paint)[] Streets =
    [
        ("city_yangxi", YangxiStreet), ("city_jinghu", JinghuStreet), ("city_bailu", BailuStreet),
            ("city_wangchao", WangchaoStreet),
        ("city_handeng", HandengStreet), ("city_yunque", YunqueStreet), ("city_songtao", SongtaoStreet),
            ("city_luoyan", LuoyanStreet),
        ("city_chisha", ChishaStreet),
        ("village_yudeng", YudengStreet), ("village_taowu", TaowuStreet), ("village_shiquan", ShiquanStreet),
        ("village_cailing", CailingStreet), ("village_qingluo", QingluoStreet), ("village_luhua", LuhuaStreet),
        ("village_tingchao", TingchaoStreet), ("village_xuelu", XueluStreet), ("village_shuangye", ShuangyeStreet),
        ("village_songyan", SongyanStreet), ("village_mudi", MudiStreet), ("village_duanqiao", DuanqiaoStreet),
        ("village_tuoling", TuolingStreet), ("village_yueya", YueyaStreet),
    ];

    public static void PaintStreets(string folder) => Parallel.For(0, Streets.Length * 2, i =>
    {
        var (place, paint) = Streets[i / 2];
        bool night = i % 2 == 1;
        var picture = new Picture(600 + i / 2 * 7);
        if (night)
        {
            Backgrounds.Night(picture);
            picture.Moon = (1330, 150, 44);
        }
        paint(picture, night);
        using var street = picture.Finish();
        Pictures.Save(street, folder, $"{place}-{(night ? "night" : "day")}", quality: 74);
    });
}
