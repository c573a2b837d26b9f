/*
 * Turns the stored text into a StringBuilder for methods that take one.
 */
using System.Text;

namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_StringBuilder : ConfiguredAnyActionStringParam<StringBuilder>
{
    public override bool TryConvertString(out StringBuilder? result)
    {
        // A new builder per read keeps a method's edits out of Value; null gives an empty builder.
        result = new(Value);
        return true;
    }
}
