/*
 * Wraps Time.UtcNow, read anew at each evaluation, so two evaluations can give different instants.
 */
namespace OskelShared.Package.Rules;

[VantleDropdownPath("Date & Time", "Now UTC")]
public sealed class CurrentUtcDateTime : ComputedValue, INumberEverywhere
{
    public override string DescribeValue => "CurrentDateTimeUtc()";

    protected internal override IValue Provide<C>(C context) => new DateTimeUtcValue(Time.UtcNow);
}
