namespace OskelShared.Package.Rules;

/// <summary>Reads a parameter of the custom action that the live event is running.</summary>
[VantleDropdownPath("Parameters")]
public sealed class CustomActionParameterValue : ComputedValue, IProvidedIn<IEternalGameEventContext>
{
    public string? ParameterName;

    public CustomActionParameterValue() { }
    public CustomActionParameterValue(string? parameterName) => ParameterName = parameterName;

    public override string DescribeValue => "CustomParameter(\"\")";

    protected internal override IValue Provide<C>(C context) => (IValue?)CustomActionParameters.Get(ParameterName) ?? NullValue.Instance;
}
