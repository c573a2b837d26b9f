/*
 * Reports T as the parameter type; subclasses may override that.
 */
namespace Trailvex.Client.Utility;

public abstract class BaseConfiguredAnyActionParam<T> : BaseConfiguredAnyActionParam
{
    public override Type ParameterType => typeof(T);
}
