/*
 * Checks how AssetStore turns JSON files into objects, writes them back and reports what is wrong
 * with them. The tests put small files into a temporary ContentFolder, ask its store for an asset
 * by id, which is the path without the ending, and compare the members of the sample types such as
 * Lamp and Post. Loading follows references into other files, so one Get may bring in several
 * assets. Broken content makes Get and Read throw an AssetException, while CheckAll returns the
 * problems as a list of texts.
 */
using System.Numerics;

namespace Trailvex.Engine.Tests;

public sealed class AssetFileTests : IDisposable
{
    private readonly ContentFolder content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void Every_kind_of_value_is_read_and_what_is_missing_keeps_its_default()
    {
        content.Add("lamps/Old.json", """
            {
              // The first one on the road.
              "$type": "Lamp", "$labels": ["game-data"],
              "Oil": { "$type": "SumAmount",
                "Parts": [{ "$type": "FixedAmount", "Value": 4 }, null, { "$type": "FixedAmount" }, { "$type": "TypedAmount<float>", "Value": 2 }] },
              "Hours": [20, 21], "Prices": { "oil": 2.5, "wick": 1 }, "Terrain": "Road, Water", "Burning": "01:30:00.5",
              "Since": "2026-03-01T10:00:00+02:00", "Color": "#FF800080", "Place": [1, 2.5], "Range": [3, 9], "Limit": 12, "Glow": [[0, 5], [2, 7]],
              "secret": "behind the door", "IsLit": true
            }
            """);

        var lamp = content.Store.Get<Lamp>("lamps/Old");

        Assert.Equal(("Old", "lamps/Old", "a lamp"), (lamp.Name, lamp.AssetId, lamp.Label));
        // The parts give 4, then 0 for the null, 1 as the default of FixedAmount and 2 from the
        // float.
        Assert.Equal(7, lamp.Oil!.Count);
        Assert.Null(((SumAmount)lamp.Oil).Parts[1]);
        // Wick is not in the file, so this 7 comes from the field's initialiser and has nothing to
        // do with Oil.
        Assert.Equal(7, lamp.Wick.Count);
        Assert.Equal([20, 21], lamp.Hours);
        Assert.Equal(2.5f, lamp.Prices["oil"]);
        Assert.Equal(Terrain.Road | Terrain.Water, lamp.Terrain);
        Assert.Equal(TimeSpan.FromSeconds(5400.5), lamp.Burning);
        // Equality of DateTimeOffset compares the instant, so 10:00 at +02:00 is the same as 08:00
        // UTC.
        Assert.Equal(new DateTimeOffset(2026, 3, 1, 8, 0, 0, TimeSpan.Zero), lamp.Since);
        // The digits stand for red, green, blue and alpha; hexadecimal 80 is 128 of 255.
        Assert.Equal(new Color(1, 128 / 255f, 0, 128 / 255f), lamp.Color);
        Assert.Equal(new Vector2(1, 2.5f), lamp.Place);
        Assert.Equal(((3, 9), 12), (lamp.Range, lamp.Limit));
        // Each pair is a time and a value, and after the last key, at 2, the curve stays at 7.
        Assert.Equal((5, 7), (lamp.Glow.Evaluate(0), lamp.Glow.Evaluate(3)));
        // The private field marked Authored is read under its own lower-case name, and the
        // unmarked one keeps its initial 5.
        Assert.Equal(("behind the door", true, 5), (lamp.Secret, lamp.IsLit, lamp.Unmarked));
    }

    [Fact]
    public void Objects_are_shared_inside_a_file_also_before_their_definition()
    {
        content.Add("Shared.json", """
            { "$type": "Lamp", "Wick": { "$ref": "oil" },
              "Oil": { "$id": "oil", "$type": "SumAmount", "Parts": [{ "$ref": "oil" }, { "$type": "FixedAmount", "Value": 3 }] } }
            """);

        // Wick asks for "oil" before that object has been read, and the object contains itself, so
        // a reference must work both ahead of the definition and from inside it.
        var lamp = content.Store.Get<Lamp>("Shared");

        Assert.Same(lamp.Oil, lamp.Wick);
        Assert.Same(lamp.Oil, ((SumAmount)lamp.Oil!).Parts[0]);
    }

    [Fact]
    public void Assets_refer_to_each_other_in_circles_and_are_one_object_each()
    {
        // An id stands for an asset as a member, as a list item and as a dictionary key; a null
        // item stays null.
        content.Add("A.json", """{ "$type": "Lamp", "Label": "first", "Next": "B", "Distances": { "A": 0, "B": 50 } }""")
            .Add("B.json", """{ "$type": "Lamp", "Label": "second", "Next": "A", "Friends": ["A", null, "B"] }""")
            .Add("P.json", """{ "$type": "Post", "Lamp": "B" }""");

        var a = content.Store.Get<Lamp>("A");
        var post = content.Store.Get<Post>("P");

        Assert.Same(a.Next, post.Lamp);
        Assert.Same(a, a.Next!.Next);
        Assert.Equal([a, null, a.Next], a.Next.Friends);
        Assert.Equal(50, a.Distances[a.Next]);
        // The file gives no height, so the 3 shows that Post's private constructor without
        // parameters was used.
        Assert.Equal(3, post.Height);
        // Referenced assets are filled before the callbacks run.
        Assert.Equal(["load with second", "enable"], a.Calls);
        Assert.Equal(["load with first", "enable"], a.Next.Calls);
    }

    [Fact]
    public void Methods_of_assets_are_bound_with_or_without_stored_arguments()
    {
        content.Add("A.json", """
            { "$type": "Lamp", "IsBright": { "Target": "B", "Method": "Brighter" }, "Blow": { "Target": "B", "Method": "Set", "Argument": "out" },
              "Lit": [{ "Target": "B", "Method": "Set" }] }
            """).Add("B.json", """{ "$type": "Lamp" }""");

        var lamp = content.Store.Get<Lamp>("A");
        // Blow takes no parameters, so the stored "out" is what B's private Set receives.
        lamp.Blow!();

        // B keeps its three default Hours, and 3 is more than 2 but not more than 3.
        Assert.Equal((true, false), (lamp.IsBright!(2), lamp.IsBright(3)));
        Assert.Equal("out", content.Store.Get<Lamp>("B").Label);
        // No argument is stored for this entry, so the text given to Invoke reaches Set.
        lamp.Lit!.Invoke("lit");
        Assert.Equal("lit", content.Store.Get<Lamp>("B").Label);
        Assert.Contains("\"Argument\": \"out\"", content.Store.Write(lamp));
    }

    [Fact]
    public void What_is_written_reads_back_the_same()
    {
        // The comparison below is exact, so this text must have the writer's own form: the indent,
        // members in the order Lamp declares them, the shared object numbered "1" and a line break
        // at the end. Members at their defaults, such as Prices, are left out, while the empty
        // Hours and the Limit of 0 differ from their defaults and are written.
        content.Add("B.json", """{ "$type": "Lamp" }""").Add("A.json", """
            {
              "$type": "Lamp",
              "$labels": [
                "night"
              ],
              "Label": "written",
              "Oil": {
                "$id": "1",
                "$type": "SumAmount",
                "Parts": [
                  {
                    "$ref": "1"
                  },
                  null,
                  {
                    "$type": "TypedAmount<int>",
                    "Value": 6
                  }
                ]
              },
              "Wick": {
                "$ref": "1"
              },
              "Next": "B",
              "Hours": [],
              "Distances": {
                "B": 4
              },
              "Terrain": "Road, Forest",
              "Burning": "00:00:01.5000000",
              "Color": "#10203040",
              "Place": [
                0.5,
                2.0
              ],
              "Range": [
                1,
                2
              ],
              "Limit": 0,
              "Spare": "B",
              "secret": "kept",
              "IsLit": true
            }

            """);

        var lamp = content.Store.Get<Lamp>("A");

        Assert.Equal(File.ReadAllText(Path.Combine(content.Path, "A.json")), content.Store.Write(lamp));
        // Write has called BeforeSave on the lamp, which is how the entry got there.
        Assert.Contains("save", lamp.Calls);
    }

    [Fact]
    public void A_text_of_its_own_becomes_an_object_that_may_refer_to_assets()
    {
        content.Add("B.json", """{ "$type": "Lamp" }""");

        // An interface needs "$type" to choose a class. The Lamp text below can do without it
        // because the requested type is a class that can be created.
        Assert.Equal(4, content.Store.Read<IAmount>("""{ "$type": "FixedAmount", "Value": 4 }""").Count);
        Assert.Same(content.Store.Get<Lamp>("B"), content.Store.Read<Lamp>("""{ "Next": "B" }""").Next);
        Assert.Throws<AssetException>(() => content.Store.Read<Lamp>("""{ "Next": "C" }"""));
    }

    /// <summary>
    /// Each row puts one faulty member into a Lamp and names a part of the expected message.
    /// Private and NotAuthored members count as unknown, and 9999999999 is a whole number but too
    /// large for an int. For nested values the message gives the way to them, such as
    /// Oil.Parts[0].$id. The last two rows are faults of the JSON itself: a repeated name and a
    /// missing comma.
    /// </summary>
    [Theory]
    [InlineData("\"Labl\": 1", "Lamp has no member \"Labl\"")]
    [InlineData("\"unmarked\": 1", "Lamp has no member \"unmarked\"")]
    [InlineData("\"Runtime\": 1", "Lamp has no member \"Runtime\"")]
    [InlineData("\"Label\": 5", "Label: expected a text, not 5")]
    [InlineData("\"Hours\": [1, 2.5]", "Hours[1]: expected a whole number, not 2.5")]
    [InlineData("\"Hours\": [9999999999]", "Hours[0]: 9999999999 is out of range")]
    [InlineData("\"Burning\": \"5\"", "Burning: expected a time")]
    [InlineData("\"Terrain\": \"Sea\"", "Terrain: \"Sea\" is no Terrain: None, Road, Forest, Water")]
    [InlineData("\"Oil\": { }", "Oil: \"$type\" is missing: a IAmount")]
    [InlineData("\"Oil\": { \"$type\": \"Oil\" }", "Oil.$type: unknown type \"Oil\"")]
    [InlineData("\"Oil\": { \"$type\": \"Post\" }", "Oil.$type: Post is no IAmount")]
    [InlineData("\"Oil\": { \"$type\": \"FixedAmount\", \"Value\": null }", "Oil.Value: a Int32 can't be null")]
    [InlineData("\"Oil\": { \"$type\": \"System.IO.FileInfo\" }", "Oil.$type: unknown type \"System.IO.FileInfo\"")]
    [InlineData("\"Oil\": { \"$ref\": \"x\" }", "no object in this file has the \"$id\" \"x\"")]
    [InlineData(
        "\"Oil\": { \"$id\": \"a\", \"$type\": \"SumAmount\", \"Parts\": [{ \"$id\": \"a\", \"$type\": \"FixedAmount\" }] }",
        "Oil.Parts[0].$id: the \"$id\" \"a\" is taken")]
    [InlineData("\"Next\": \"Nowhere\"", "Next: there is no asset \"Nowhere\"")]
    [InlineData("\"Next\": \"Good\"", "Next: \"Good\" is a Post, no Lamp")]
    [InlineData("\"Blow\": { \"Target\": \"Good\", \"Method\": \"Fly\" }", "Blow.Method: Post has no method \"Fly\"")]
    [InlineData("\"Label\": \"a\", \"Label\": \"b\"", "Label")]
    [InlineData("\"Label\": \"a\" \"Oil\"", "is invalid after a value")]
    public void A_broken_file_is_named_with_line_and_member_and_takes_no_other_down(string member, string problem)
    {
        // The member has to stay on the third line, since the message is expected to begin with
        // the file and ":3: ".
        content.Add("lamps/Bad.json", $"{{\n  \"$type\": \"Lamp\",\n  {member}\n}}")
            .Add("User.json", """{ "$type": "Post", "Lamp": "lamps/Bad" }""")
            .Add("Good.json", """{ "$type": "Post" }""");

        var error = Assert.Throws<AssetException>(() => content.Store.Get<Lamp>("lamps/Bad"));
        Assert.Contains("lamps/Bad.json:3: ", error.Message);
        Assert.Contains(problem, error.Message);
        // An asset that refers to it fails with the same problem.
        Assert.Contains(problem, Assert.Throws<AssetException>(() => content.Store.Get<Post>("User")).Message);
        Assert.NotNull(content.Store.Get<Post>("Good"));
        // User can't be loaded either, but the check names the cause once and does not repeat it
        // for User.
        Assert.Contains(problem, Assert.Single(content.Store.CheckAll()));

        // A failure must not be remembered: once the file is mended both assets load, and User
        // gets the very same Lamp.
        content.Add("lamps/Bad.json", """{ "$type": "Lamp" }""");
        Assert.Same(content.Store.Get<Lamp>("lamps/Bad"), content.Store.Get<Post>("User").Lamp);
    }

    [Fact]
    public void The_check_finds_all_problems_of_all_files()
    {
        // The line breaks give each problem its own line number. Fine refers to the broken A and
        // to B, but must add no problem of its own.
        content.Add("A.json", "{\n\"$type\": \"Lamp\",\n\"Label\": 1,\n\"Hours\": 2 }")
            .Add("B.json", """{ "$type": "Lamp", "Label": "" }""")
            .Add("C.json", "{ \"$type\": \"Lamp\",\n\"Spare\": \"Gone\" }")
            .Add("D.json", "{ \"$type\": \"Lamp\",\n\"Spare\": \"P\" }")
            .Add("P.json", """{ "$type": "Post" }""")
            .Add("Fine.json", """{ "$type": "Lamp", "Spare": "A", "Next": "B" }""");

        // Reading goes on after the first problem, so A has two entries. The one for B comes from
        // Lamp's own check and therefore has no line. A Spare is not loaded together with its
        // owner, yet its id and its type are checked. The expected order is by file, then by line.
        Assert.Equal(
        [
            "A.json:3: Label: expected a text, not 1",
            "A.json:4: Hours: expected a list, not 2",
            "B.json: a lamp needs a label",
            "C.json:2: Spare: there is no asset \"Gone\"",
            "D.json:2: Spare: \"P\" is a Post, no Lamp",
        ], content.Store.CheckAll());
    }
}
