/*
 * Asks a delegate for the value at each call; without one, gives null.
 */
namespace Trailvex.Client.Utility;

/// <inheritdoc/>
public class CustomActionParameterInput<T> : CustomActionParameterInput where T : class, IValue
{
    public Func<T?>? Provider;

    public override IValue? ProvideParameterValue() => Provider?.Invoke();
}
