/*
 * Checks the components that bind an object's visibility or its label to paths in a data store. A
 * test usually builds a binding through With, which runs one frame so that the binding takes up
 * the current value, then writes to the store and looks at the object straight away, since later
 * changes arrive through listeners without another frame. The global store is static and is
 * cleared before and after each test. Conditions are also evaluated directly, without an object.
 */
using Trailvex.Client.Datastore;
using Flag = Trailvex.Client.Datastore.IsActivePathBooleanComparisonVB.ComparisonValue;
using Number = Trailvex.Client.Datastore.IsActivePathNumberComparisonVB<int>.ComparisonType;
using Text = Trailvex.Client.Datastore.IsActivePathValueComparisonVB<string>.ComparisonType;

namespace Trailvex.Client.Tests;

public sealed class ViewBindingTests : IDisposable
{
    private const string Path = "inventory.activeTab";

    private readonly TestHost game = new();

    public ViewBindingTests() => DataStore.Clear();

    public void Dispose()
    {
        game.Dispose();
        DataStore.Clear();
    }

    /// <summary>
    /// A null flag means that the path is never written, and the binding then treats it as false.
    /// </summary>
    [Theory]
    [InlineData(Flag.IsFalse, null, true)]
    [InlineData(Flag.IsFalse, true, false)]
    [InlineData(Flag.IsTrue, null, false)]
    [InlineData(Flag.IsTrue, true, true)]
    public void A_flag_shows_an_object(Flag wanted, bool? flag, bool isShown)
    {
        if (flag != null)
            DataStore.Set(Path, flag.Value);

        Assert.Equal(isShown, With<IsActivePathBooleanComparisonVB>(binding => (binding.Path, binding.Value) = (Path, wanted)).ActiveSelf);
    }

    /// <summary>
    /// A missing number is not read as 0: it equals nothing, so only NotEqualTo shows the object.
    /// The undefined comparison 9 hides it without an error.
    /// </summary>
    [Theory]
    [InlineData(Number.EqualTo, null, false)]
    [InlineData(Number.NotEqualTo, null, true)]
    [InlineData(Number.GreaterThan, 4, true)]
    [InlineData(Number.GreaterThanOrEqualTo, 2, false)]
    [InlineData(Number.LessThan, 2, true)]
    [InlineData(Number.LessThanOrEqualTo, 3, true)]
    [InlineData((Number)9, 3, false)]
    public void A_number_shows_an_object_by_its_comparison_with_three(Number comparison, int? number, bool isShown)
    {
        if (number != null)
            DataStore.Set(Path, number.Value);

        Assert.Equal(
            isShown,
            With<IsActivePathIntegerComparisonVB>(binding => (binding.Path, binding.Comparison, binding.Value) = (Path, comparison, 3)).ActiveSelf);
    }

    /// <summary>
    /// A missing text does not equal the empty text, yet NullOrEmpty and NotNullOrEmpty treat the
    /// two alike. Comparison is by case, so "gear" and "Gear" differ.
    /// </summary>
    [Theory]
    [InlineData(Text.EqualTo, "", null, false)]
    [InlineData(Text.EqualTo, "gear", "gear", true)]
    [InlineData(Text.NotEqualTo, "gear", "Gear", true)]
    [InlineData(Text.NullOrEmpty, "", "", true)]
    [InlineData(Text.NotNullOrEmpty, "", null, false)]
    public void A_text_shows_an_object(Text comparison, string wanted, string? text, bool isShown)
    {
        if (text != null)
            DataStore.Set(Path, text);

        Assert.Equal(
            isShown,
            With<IsActivePathStringComparisonVB>(binding => (binding.Path, binding.Comparison, binding.Value) = (Path, comparison, wanted)).ActiveSelf);
    }

    [Fact]
    public void An_object_that_a_binding_has_hidden_comes_back_and_a_destroyed_one_is_forgotten()
    {
        var badge = With<IsChildActiveVB>(binding => binding.path = Path);
        // With nothing at the path the object stays visible; it takes a stored false to hide it.
        Assert.True(badge.ActiveSelf);

        DataStore.Set(Path, false);
        Assert.False(badge.ActiveSelf);
        // The binding has to go on listening while its own object is inactive, or nothing could
        // bring the object back.
        DataStore.Set(Path, true);
        Assert.True(badge.ActiveSelf);

        SceneObject.Destroy(badge);
        // The destroyed object gives up its listener by the end of this frame; one left behind
        // would be called for an object that is gone.
        game.Step();
        Assert.Empty(DataStore.Data.Nodes[Path].GetAllListeners());
    }

    [Fact]
    public void A_binding_to_a_local_store_ignores_the_global_one()
    {
        var own = new DataStoreObject();
        // The same path is used in both stores, so only isGlobal and the given store object decide
        // which write is heard.
        var badge = With<IsChildActiveVB>(binding => (binding.path, binding.isGlobal, binding.dataStoreObject) = (Path, false, own));

        DataStore.Set(Path, false);
        Assert.True(badge.ActiveSelf);
        own.Set(Path, false);
        Assert.False(badge.ActiveSelf);
    }

    /// <summary>
    /// Reversed logic hides the named child and shows the others. A name that matches no child
    /// hides them all when the logic is not reversed.
    /// </summary>
    [Theory]
    [InlineData(false, "gear", "gear")]
    [InlineData(true, "gear", "items, sparks")]
    [InlineData(false, "unknown", "")]
    public void A_name_chooses_among_the_children(bool reversed, string name, string shown)
    {
        var tabs = With<SetChildActiveVB>(binding => (binding.path, binding.reverseLogic) = (Path, reversed));
        // The children come after the binding's first frame, so the binding has to find them when
        // the value changes and cannot rely on a list from its start.
        var children = new[] { "gear", "items", "sparks" }.Select(tab => new SceneObject(tab, tabs.Transform)).ToArray();

        DataStore.Set(Path, name);

        Assert.Equal(shown, string.Join(", ", children.Where(child => child.ActiveSelf).Select(child => child.Name)));
    }

    [Fact]
    public void Labels_follow_a_value()
    {
        var plain = With<TextLabelVB>(binding => binding.path = Path, label: true).GetComponent<Label>()!;
        var rich = With<RichTextLabelVB>(binding => (binding.Path, binding.TextTemplate) =
            (Path, "{value}: <b>{valueUppercase}</b> {valueLowercase}"), label: true).GetComponent<Label>()!;
        // Without a value the placeholders become empty, while the rest of the template stays.
        Assert.Equal(": <b></b> ", rich.Text);

        DataStore.Set(Path, "Weir <b>Road");

        // The plain label escapes markup in the value. The rich one inserts it raw, and the change
        // of case reaches the tags too, so <b> turns into <B>.
        Assert.Equal(Label.Escape("Weir <b>Road"), plain.Text);
        Assert.Equal("Weir <b>Road: <b>WEIR <B>ROAD</b> weir <b>road", rich.Text);
    }

    [Fact]
    public void Either_of_two_flags_shows_an_object()
    {
        // Only the first path is written; the missing second one counts as false and does not keep
        // the binding from working.
        DataStore.Set("first", false);
        var badge = With<TwoBooleansSetActiveVB>(binding => (binding.firstPath, binding.secondPath) = ("first", "second"));
        Assert.False(badge.ActiveSelf);

        badge.GetComponent<TwoBooleansSetActiveVB>()!.SecondValue = true;

        Assert.True(badge.ActiveSelf);
    }

    [Fact]
    public void Conditions_combine_and_follow_their_paths()
    {
        var badge = new SceneObject("badge");
        // The object is off until its condition is assigned, so the component does not start
        // without one.
        badge.SetActive(false);
        // Reads as count > 0, or flag and tab together. The inner group names no gate and gets And
        // by default, as the flag alone does not show the badge below.
        badge.AddComponent<SetActiveMulticonditionComparisonVB>().condition = new Multicondition
        {
            gate = Multicondition.LogicGate.Or,
            conditions =
            [
                new IntCondition { path = "count", comparisonType = NumberCondition<int>.ComparisonType.GreaterThan, comparisonValue = 0 },
                new Multicondition { conditions =
                [
                    new BoolCondition { path = "flag", comparisonValue = BoolCondition.ComparisonValue.IsTrue },
                    new StringCondition { path = "tab", comparisonValue = "gear" },
                ] },
            ],
        };
        badge.SetActive(true);
        Assert.False(badge.ActiveSelf);

        DataStore.Set("flag", true);
        Assert.False(badge.ActiveSelf);
        DataStore.Set("tab", "gear");
        Assert.True(badge.ActiveSelf);
        // The inner group fails again and hides the badge, though tab still matches; count then
        // shows it through the other branch of the Or.
        DataStore.Set("flag", false);
        Assert.False(badge.ActiveSelf);
        DataStore.Set("count", 2);
        Assert.True(badge.ActiveSelf);

        SceneObject.Destroy(badge);
        game.Step();
        // Nested conditions listen on paths of their own, so each node is checked, not just those
        // of the outer group.
        Assert.All(DataStore.Data.Nodes.Values, node => Assert.Empty(node.GetAllListeners()));
    }

    [Fact]
    public void The_existence_condition_is_true_while_the_path_is_empty()
    {
        // The result runs against the name: true means that nothing is stored. A stored false is a
        // value like any other and makes it false.
        var condition = new ObjectExistsCondition { path = Path };
        Assert.True(condition.Evaluate());

        DataStore.Set(Path, false);

        Assert.False(condition.Evaluate());
        // A condition throws on an undefined comparison, whereas the number binding above just
        // hides its object.
        Assert.Throws<ArgumentOutOfRangeException>(() =>
            new FloatCondition { path = "none", comparisonType = (NumberCondition<float>.ComparisonType)6 }.Evaluate());
    }

    /// <summary>Creates an object with this binding and runs one frame.</summary>
    private SceneObject With<T>(Action<T> set, bool label = false) where T : Component, new()
    {
        var owner = new SceneObject(typeof(T).Name);
        // The label is in place before the binding, and the frame comes only after set, so the
        // binding starts with its target and its path.
        if (label)
            owner.AddComponent<Label>();
        set(owner.AddComponent<T>());
        game.Step();
        return owner;
    }
}
