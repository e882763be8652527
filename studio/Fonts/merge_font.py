"""Joins the slices of the npm package @fontsource/ma-shan-zheng into one font file, since Skia loads no slices.
   python3 merge_font.py FOLDER_OF_WOFF2 ../../content/fonts/LXGWWenKai-Regular.ttf ../../content/fonts/MaShanZheng.ttf"""
import glob, os, sys, tempfile
from fontTools import merge, subset
from fontTools.ttLib import TTFont

folder, text_font, result = sys.argv[1:]
slices = []
with tempfile.TemporaryDirectory() as scratch:
    for path in sorted(glob.glob(folder + "/*.woff2")):
        font = TTFont(path)
        font.flavor = None
        for table in ("GSUB", "GPOS", "GDEF", "vhea", "vmtx", "prep", "fpgm", "cvt ", "gasp"):
            if table in font:
                del font[table]
        slices.append(os.path.join(scratch, os.path.basename(path) + ".ttf"))
        font.save(slices[-1])
    joined = merge.Merger().merge(slices)

keep = subset.Subsetter(subset.Options(name_IDs=["*"], hinting=False, recalc_timestamp=False))
keep.populate(unicodes=joined.getBestCmap())
keep.subset(joined)

# Headings and text stand in the same rows: give both fonts one line height.
text = TTFont(text_font)["hhea"]
joined["hhea"].ascent = joined["OS/2"].sTypoAscender = joined["OS/2"].usWinAscent = text.ascent
joined["hhea"].descent = joined["OS/2"].sTypoDescender = text.descent
joined["OS/2"].usWinDescent = -text.descent
joined.save(result)
