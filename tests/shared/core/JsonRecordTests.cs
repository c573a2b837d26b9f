/*
 * Pins the two text forms of records: the plain one from ToJson and ToString, and the typed one
 * from ToTypedString, which adds ids, types and references and is read back by FromTypedJson.
 * Pair, Fox and Hen supply the shapes for this, such as shared objects, cycles, a list with
 * default items and class names set by attribute. Whole texts are compared in several tests, so
 * member order and the treatment of null are part of what is fixed.
 */
namespace OskelShared.Tests;

public class JsonRecordTests
{
    public class Pair : BaseJsonObject
    {
        /// <summary>
        /// The default is not empty, so a reader that appends to the list instead of replacing it
        /// gives itself away.
        /// </summary>
        public Pair() => Numbers = [1, 2];

        /// <summary>
        /// Fields are written before properties, so Next precedes Numbers in the expected texts
        /// although it is declared later.
        /// </summary>
        public Nickname? First;
        public Nickname? Second;
        public List<int> Numbers { get; set; }
        public Pair? Next;
    }

    [Fact]
    public void An_object_that_occurs_twice_is_referred_to_in_typed_text_and_repeated_in_plain_text()
    {
        var name = new Nickname("Fox", "Quick");
        var pair = new Pair { First = name, Second = name };

        Assert.Equal(
            """{"First":{"Noun":"Fox","Adjective":"Quick"},"Second":{"Noun":"Fox","Adjective":"Quick"},"Next":null,"Numbers":[1,2]}""",
            BaseJsonObject.ToJson(pair));
        // The pair gets id 1 and the name id 2, which Second then refers to. The list gets neither
        // id nor type. Line endings are unified because they may differ between platforms.
        Assert.Equal(
            """
            {
              "$id": "1",
              "$type": "OskelShared.Tests.JsonRecordTests+Pair, OskelShared.Tests",
              "First": {
                "$id": "2",
                "$type": "OskelShared.Package.Utils.Nickname, OskelShared",
                "Noun": "Fox",
                "Adjective": "Quick"
              },
              "Second": {
                "$ref": "2"
              },
              "Next": null,
              "Numbers": [
                1,
                2
              ]
            }
            """,
            pair.ToTypedString().ReplaceLineEndings("\n"));

        var received = Assert.IsType<Pair>(BaseJsonObject.FromTypedJson(pair.ToTypedString()));
        Assert.Same(received.First, received.Second);
        // Appending to the default would give [1, 2, 1, 2].
        Assert.Equal([1, 2], received.Numbers);
    }

    [Fact]
    public void A_reference_cycle_is_cut_off()
    {
        var pair = new Pair { Numbers = [] };
        pair.Next = new Pair { Numbers = [], Next = pair };

        // The inner Next would lead back to the outer pair, so plain text leaves the member out,
        // without even a null. Typed text keeps it as a reference, and two steps of Next return to
        // the start.
        Assert.Equal("""{"First":null,"Second":null,"Next":{"First":null,"Second":null,"Numbers":[]},"Numbers":[]}""", pair.ToString());
        var received = BaseJsonObject.FromTypedJson<Pair>(pair.ToTypedString())!;
        Assert.Same(received, received.Next!.Next);
    }

    [Fact]
    public void Secrets_stay_out_of_the_text_form_only()
    {
        // ToString masks the password, while ToJson must carry the real value.
        var request = new ResetAccountPasswordRequest { NewPassword = "hunter2" };

        Assert.Equal("""{"PasswordResetToken":null,"NewPassword":"***"}""", request.ToString());
        Assert.Equal("""{"PasswordResetToken":null,"NewPassword":"hunter2"}""", BaseJsonObject.ToJson(request));
    }

    [Fact]
    public void Custom_properties_are_left_out_when_there_are_none()
    {
        Assert.Equal("""{"Code":0,"Message":"Success"}""", new ServerCommandResult(null).ToString());
        Assert.Equal(
            """{"Code":0,"Message":"Success","CustomProperties":{"ClientUID":"7"}}""",
            new ServerCommandResult(new() { ["ClientUID"] = "7" }).ToString());
    }

    /// <summary>
    /// The first argument takes the place of the library and the second that of the class, trimmed,
    /// which gives "Fox, Animals".
    /// </summary>
    [SerializedType("Animals", " Fox ")]
    public class Fox : BaseJsonObject
    {
        public int Tails;
    }

    /// <summary>
    /// With a name alone the type has no library part, and reading must still find the class.
    /// </summary>
    [SerializedType("Hen")]
    public class Hen : BaseJsonObject;

    [Fact]
    public void A_class_can_have_a_name_of_its_own()
    {
        Assert.Contains("\"$type\": \"Fox, Animals\"", new Fox().ToTypedString());
        Assert.Equal(2, Assert.IsType<Fox>(BaseJsonObject.FromTypedJson(new Fox { Tails = 2 }.ToTypedString())).Tails);
        Assert.Contains("\"$type\": \"Hen\"", new Hen().ToTypedString());
        Assert.IsType<Hen>(BaseJsonObject.FromTypedJson(new Hen().ToTypedString()));
        Assert.Throws<ArgumentException>("name", () => new SerializedTypeAttribute("Animals", " "));
    }

    [Fact]
    public void The_deepest_text_allowed_fits_a_small_stack()
    {
        // One pair plus 249 wrapped around it by the loop makes 250 levels.
        var deepest = new Pair();
        for (var depth = 1; depth < 250; depth++)
            deepest = new Pair { Next = deepest };

        BaseJsonObject? received = null;
        // Writing the text and reading it both happen on this thread, within its stack of 1 MiB.
        // Running out of stack would end the whole test process, not just this test.
        var thread = new Thread(() => received = BaseJsonObject.FromTypedJson(deepest.ToTypedString()), 1024 * 1024);
        thread.Start();
        thread.Join();
        Assert.Equal(deepest.ToTypedString(), received!.ToTypedString());
    }

    [Fact]
    public void Populating_replaces_only_what_the_text_holds()
    {
        var pair = new Pair { First = Nickname.Default };
        // The lower-case key still matches Numbers. The list is replaced, and First, which the
        // text lacks, keeps the same object.
        BaseJsonObject.PopulateObject(pair, """{ "numbers": [3] }""");
        Assert.Equal([3], pair.Numbers);
        Assert.Same(Nickname.Default, pair.First);

        Assert.Equal("obj", Assert.Throws<ArgumentNullException>(() => BaseJsonObject.PopulateObject<Pair>(null!, "{}")).ParamName);
        Assert.Equal("json", Assert.Throws<ArgumentNullException>(() => BaseJsonObject.PopulateObject(pair, null!)).ParamName);
    }

    [Fact]
    public void Safe_reading_returns_null_for_every_failure()
    {
        Assert.Null(BaseJsonObject.FromJsonSafe<Nickname>(null));
        Assert.Null(BaseJsonObject.FromJsonSafe<Nickname>("{"));
        Assert.Equal("Fox", BaseJsonObject.FromJsonSafe<Nickname>("""{ "noun": "Fox" }""")!.Noun);
    }
}
