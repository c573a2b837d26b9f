/*
 * Turns the stored text into a new character array at each read.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_CharArray : ConfiguredAnyActionStringParam<char[]>
{
    public override bool TryConvertString(out char[]? result)
    {
        // Empty text gives an empty array; only null counts as unreadable.
        result = Value?.ToCharArray();
        return result != null;
    }
}
