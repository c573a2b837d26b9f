/*
 * Checks values that read ambient parameters instead of their context. Event parameters are static
 * properties whose content stays within the async flow that set them, and custom action parameters
 * live in frames that are stacked and unstacked. An empty SkillContext is passed to the event
 * parameter reads because the result must come from the ambient state alone.
 */
namespace OskelShared.Tests;

public class EventParameterTests
{
    private static readonly SkillContext anywhere = new();

    [Fact]
    public async Task Parameters_stay_in_the_flow_that_raises_the_event()
    {
        var damage = new DamageAmount();
        Assert.Same(NullValue.Instance, damage.ProvideIn(anywhere));

        var resume = new TaskCompletionSource();
        // Raise runs synchronously up to its first await, so the parameter is already set when
        // this call returns. The caller must still read NullValue, while Raise finds 12 after it
        // resumes.
        var raised = Raise();
        Assert.Same(NullValue.Instance, damage.ProvideIn(anywhere));

        resume.SetResult();
        Assert.Equal(12, (await raised).AsIntOrZero());
        Assert.Same(NullValue.Instance, damage.ProvideIn(anywhere));

        async Task<IValue?> Raise()
        {
            EventParameters.DamageAmount = new FloatValue(12);
            await resume.Task;
            return damage.ProvideIn(anywhere);
        }
    }

    [Fact]
    public void Each_value_reads_the_parameter_of_its_name()
    {
        foreach (var property in typeof(EventParameters).GetProperties())
        {
            // Property and class names must match for the lookup to work, with
            // InventoryItemInstance as the one exception. A new property without a matching class
            // in the Rules namespace makes GetType throw.
            var name = property.Name == "InventoryItemInstance" ? nameof(InventoryItemInstanceParameter) : property.Name;
            var value = (IValue)Activator.CreateInstance(typeof(EventParameters).Assembly.GetType($"OskelShared.Package.Rules.{name}", throwOnError: true)!)!;
            var stored = Activator.CreateInstance(property.PropertyType);

            property.SetValue(null, stored);
            Assert.Same(stored, value.ProvideIn(anywhere));
            Assert.Equal($"Parameter(\"{property.Name}\")", value.DescribeValue);
            property.SetValue(null, null);
        }
    }

    [Fact]
    public void Values_of_one_parameter_are_equal()
    {
        IValue speed = new CurrentSpeed();
        Assert.True(speed.IsEqualTo(new CurrentSpeed()));
        Assert.True(speed.IsNotEqualTo(new PreviousSpeed()));
        Assert.False(speed.IsEqualTo(new DoubleValue()));
    }

    [Fact]
    public void Only_the_innermost_actions_parameters_can_be_read()
    {
        // Nothing has been stacked by this test yet, so this also requires that unstacking too
        // often does not throw.
        CustomActionParameters.UnstackParameters();
        CustomActionParameters.StackParameters([("Tier", new IntValue(2)), ("Gear", null)]);
        Assert.Equal(2, Read("Tier"));
        Assert.Null(Read("Gear"));

        // An empty frame hides the outer one completely: "Tier" is not searched for further down,
        // and returns once this frame is gone.
        CustomActionParameters.StackParameters([]);
        Assert.Null(Read("Tier"));
        CustomActionParameters.UnstackParameters();
        Assert.Equal(2, Read("Tier"));

        CustomActionParameters.UnstackParameters();
        Assert.Null(Read("Tier"));

        static int? Read(string name) =>
            (new CustomActionParameterValue(name).ProvideIn<IEternalGameEventContext>(null!) as IntValue)?.Value;
    }
}
