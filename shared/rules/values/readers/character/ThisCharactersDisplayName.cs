/*
 * Gives the display name of the player found for the context, or NullValue, not an empty text,
 * without a player.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("This Character", "Display Name")]
public sealed class ThisCharactersDisplayName : ComputedValue, IProvidedInPersistence<StringValue>
{
    public override string DescribeValue => "DisplayName(This Character)";

    protected internal override IValue Provide<C>(C context) =>
        ContextOwners.PlayerOf(context) is { } player ? new StringValue(player.DisplayName) : NullValue.Instance;
}
