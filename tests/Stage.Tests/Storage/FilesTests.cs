/*
 * Checks the file helpers that the rest of the storage builds on: making names, writing a file
 * whole or not at all, clearing unfinished files and deleting folders. The tests work on real
 * files in the test's Folder and judge by what is on the disk afterwards. The name and the write
 * tests belong together, since a name counts as good when a file can be written under it.
 */
using System.Text;
using Canglan.Stage.Storage;

namespace Canglan.Stage.Tests.Storage;

public class FilesTests : StageTest
{
    /// <summary>
    /// Separators, colons and null characters become underscores, and dots or spaces at the ends
    /// go: "../../etc/passwd" loses its first two dots and becomes "_.._etc_passwd". When nothing
    /// is left, the name is "_". Device names such as con get an underscore in front, with or
    /// without an extension, but console doesn't. Inside tmp one is put after the t, whatever the
    /// case.
    /// </summary>
    [Theory]
    [InlineData("沈砚", "沈砚")]
    [InlineData("../../etc/passwd", "_.._etc_passwd")]
    [InlineData("a\\b:c\0d", "a_b_c_d")]
    [InlineData("..", "_")]
    [InlineData(" . ", "_")]
    [InlineData("", "_")]
    [InlineData("con", "_con")]
    [InlineData("Lpt1.sav", "_Lpt1.sav")]
    [InlineData("console", "console")]
    [InlineData("tmp", "t_mp")]
    [InlineData("aTMPtmp", "at_mpt_mp")]
    [InlineData("name.", "name")]
    public void AnyTextBecomesOneSafeName(string text, string name) => Assert.Equal(name, Files.SafeName(text));

    [Fact]
    public void ALongNameIsCutBetweenCharactersAndCanBeWritten()
    {
        // The last character of the repeated piece takes two UTF-16 units, and a cut between them
        // would turn into U+FFFD when encoded. The ending is added after the cut, so SafeName has
        // to leave room for it.
        var name = Files.SafeName(string.Concat(Enumerable.Repeat("tmp𠮷", 100))) + "_第12年11月_14.sav";
        Assert.DoesNotContain('\uFFFD', Encoding.UTF8.GetString(Encoding.UTF8.GetBytes(name)));

        Files.Write(Path.Combine(Folder, name), stream => stream.WriteByte(1));

        Assert.Equal([name], Directory.GetFiles(Folder).Select(Path.GetFileName));
    }

    [Fact]
    public void AWriteThatFailsLeavesTheOldFile()
    {
        var path = Path.Combine(Folder, "save");
        Files.Write(path, stream => stream.Write("old"u8));

        // The exception reaches the caller, the old content stays whole, and the half-written file
        // is gone as well.
        Assert.Throws<IOException>(() => Files.Write(path, stream =>
        {
            stream.Write("half"u8);
            throw new IOException("The disk is full.");
        }));

        Assert.Equal("old", File.ReadAllText(path));
        Assert.Single(Directory.GetFiles(Folder));
    }

    [Fact]
    public void WhatAKilledGameHasBegunGoesUnlessAnotherIsWritingIt()
    {
        // The name for begun is the one that Files.Write uses while it writes that file, as the
        // check inside the write shows.
        var (left, begun) = (Path.Combine(Folder, Files.UnfinishedName("left")), Path.Combine(Folder, Files.UnfinishedName("begun")));
        File.WriteAllText(left, "half");
        // Ends in tmp but wasn't named by UnfinishedName, so it must be neither listed nor
        // deleted.
        File.WriteAllText(Path.Combine(Folder, "own.tmp"), "somebody's own");

        Files.Write(Path.Combine(Folder, "begun"), _ =>
        {
            // True sorts before false here, so begun comes first whatever order the folder is read
            // in.
            Assert.Equal([begun, left], Files.Unfinished(Folder).OrderByDescending(file => file == begun));
            // Called for both files, yet the write around it still ends well: the leftover goes
            // and the one in use stays.
            foreach (var file in Files.Unfinished(Folder)) Files.DeleteUnfinished(file);
        });

        Assert.Equal(["begun", "own.tmp"], Directory.GetFiles(Folder).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void DeletingAFolderLeavesWhatItsLinksPointTo()
    {
        var outside = Directory.CreateDirectory(Path.Combine(Folder, "outside")).FullName;
        File.WriteAllText(Path.Combine(outside, "dear"), "");
        var life = Directory.CreateDirectory(Path.Combine(Folder, "life")).FullName;
        Directory.CreateDirectory(Path.Combine(life, "inner", "deeper"));
        Directory.CreateSymbolicLink(Path.Combine(life, "inner", "link"), outside);

        // The link is removed as a link; following it would delete the file dear outside.
        Assert.True(Files.DeleteFolder(life));

        Assert.False(Directory.Exists(life));
        Assert.True(File.Exists(Path.Combine(outside, "dear")));
        Assert.False(Files.DeleteFolder(life));
    }

    [Fact]
    public void ASparedFolderKeepsTheOneAroundIt()
    {
        var life = Directory.CreateDirectory(Path.Combine(Folder, "life")).FullName;
        Directory.CreateDirectory(Path.Combine(life, "Boot"));
        Directory.CreateDirectory(Path.Combine(life, "other"));

        // False tells that the folder is still there. Boot is spared, so life has to stay around
        // it, while other is deleted.
        Assert.False(Files.DeleteFolder(life, name => name == "Boot"));

        Assert.Equal(["Boot"], Directory.GetDirectories(life).Select(Path.GetFileName));
    }
}
