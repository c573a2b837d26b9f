using log4net.Util;

namespace Trailvex.Client.Utility;

/// <summary>Writes the folder for files that stay.</summary>
public class PersistentDataPathConverter : PatternConverter
{
    public override void Convert(TextWriter writer, object? state) => writer.Write(Device.App.DataPath);
}
