/*
 * Paints every place in the Streets table twice, by day and by night, and saves each picture to a
 * folder. For each one PaintStreets sets up the picture, lets the street method paint the view and
 * the square method the figures over it, then finishes and saves.
 */
namespace Canglan.Studio.Scenes;

/// The streets of all places, as one sees them on arrival: what stands above the signs belongs to this place alone.
static partial class Views
{
    /// <summary>
    /// The place name is also the file name, and its "city_" prefix tells the square that it is a
    /// town.
    /// </summary>
    static readonly (string Place, Action<Picture, bool> Paint, Action<Square> People)[] Streets =
    [
        ("city_yangxi", YangxiStreet, YangxiSquare), ("city_jinghu", JinghuStreet, JinghuSquare),
        ("city_bailu", BailuStreet, BailuSquare), ("city_wangchao", WangchaoStreet, WangchaoSquare),
        ("city_handeng", HandengStreet, HandengSquare), ("city_yunque", YunqueStreet, YunqueSquare),
        ("city_songtao", SongtaoStreet, SongtaoSquare), ("city_luoyan", LuoyanStreet, LuoyanSquare),
        ("city_chisha", ChishaStreet, ChishaSquare),
        ("village_yudeng", YudengStreet, YudengSquare), ("village_taowu", TaowuStreet, TaowuSquare),
        ("village_shiquan", ShiquanStreet, ShiquanSquare), ("village_cailing", CailingStreet, CailingSquare),
        ("village_qingluo", QingluoStreet, QingluoSquare), ("village_luhua", LuhuaStreet, LuhuaSquare),
        ("village_tingchao", TingchaoStreet, TingchaoSquare), ("village_xuelu", XueluStreet, XueluSquare),
        ("village_shuangye", ShuangyeStreet, ShuangyeSquare), ("village_songyan", SongyanStreet, SongyanSquare),
        ("village_mudi", MudiStreet, MudiSquare), ("village_duanqiao", DuanqiaoStreet, DuanqiaoSquare),
        ("village_tuoling", TuolingStreet, TuolingSquare), ("village_yueya", YueyaStreet, YueyaSquare),
    ];

    /// <summary>
    /// Pictures are painted in parallel, so street and square methods must not write to shared
    /// state. Even numbers are day, odd ones night: 5 is the third place at night.
    /// </summary>
    public static void PaintStreets(string folder) => Parallel.For(0, Streets.Length * 2, i =>
    {
        var (place, paint, people) = Streets[i / 2];
        bool night = i % 2 == 1;
        // Day and night get the same number: 4 and 5 both give 614.
        var picture = new Picture(600 + i / 2 * 7);
        if (night)
        {
            // Comes before paint, so a street may still replace this moon.
            Backgrounds.Night(picture);
            picture.Moon = (1330, 150, 44);
        }
        paint(picture, night);
        picture.Paint(b => people(new(picture, b, night, IsTown: place.StartsWith("city_"))), 1.1f);
        using var street = picture.Finish();
        Pictures.Save(street, folder, $"{place}-{(night ? "night" : "day")}", quality: 74);
    });
}
