/*
 * Evaluates Value, takes the result as gear and wraps that gear's role in a RoleValue. The
 * synchronous and asynchronous paths differ only in how Value is evaluated and share RoleOf.
 */
namespace OskelShared.Package.Rules;

/// <summary>The role that a piece of gear is made for.</summary>
[VantleDropdownPath("Gear", "Get Role Of Current Gear")]
public sealed class RoleOfGear : ComputedValue,
    IProvidedIn<SkillContext, RoleValue>,
    IProvidedIn<ObjectiveContext, RoleValue>,
    IProvidedIn<ExpositionObjectiveContext, RoleValue>,
    IProvidedIn<ICharacterContext, RoleValue>,
    IProvidedIn<IGameContext, RoleValue>,
    IProvidedInPersistence<RoleValue>
{
    [DynamicContext, GearValue] public IValue? Value = new GearValue();

    public RoleOfGear() { }
    public RoleOfGear(IValue? value) => Value = value;

    public override string DescribeValue => Value == null ? "RoleOfGear(<undefined>)" : $"RoleOfGear(\"{Value.DescribeValue}\")";

    protected internal override IValue Provide<C>(C context) => RoleOf(Value.ProvideIn(context));

    protected internal override async ValueTask<IValue?> ProvideAsync<C>(C context) => RoleOf(await Value.ProvideInAsync(context));

    /// <summary>
    /// NullValue covers both a value that yields no gear and gear whose Role is null, so callers
    /// cannot tell the two apart.
    /// </summary>
    private static IValue RoleOf(IValue? gear) => gear.AsGear()?.Role is { } role ? new RoleValue(role) : NullValue.Instance;
}
