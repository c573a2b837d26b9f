/*
 * Lets a log4net pattern insert Device.App.DataPath, under which MigrateLogFiles keeps its
 * folders.
 */
using log4net.Util;

namespace Trailvex.Client.Utility;

/// <summary>Writes the persistent data path.</summary>
public class PersistentDataPathConverter : PatternConverter
{
    public override void Convert(TextWriter writer, object? state) => writer.Write(Device.App.DataPath);
}
