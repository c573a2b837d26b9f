using log4net;
using log4net.Config;

namespace Trailvex.Engine;

/// <summary>Opens the log files before the first scene, as <c>content/log4net.config</c> says.</summary>
internal static class LogSetup
{
    [BeforeFirstScene(10)]
    private static void Configure() => Configure(Path.Combine(Assets.Store.Folder, "log4net.config"), Device.App.DataPath);

    /// <summary>The log library's first use is slow: it reads the host's name and the program's settings.</summary>
    public static void WarmUp() => _ = GlobalContext.Properties;

    /// <summary>Closes the log files, so that their folder can be deleted.</summary>
    public static void Close() => LogManager.ResetConfiguration(typeof(LogSetup).Assembly);

    /// <param name="dataPath">The configuration reaches it as <c>%property{DataPath}</c>.</param>
    internal static void Configure(string file, string dataPath)
    {
        GlobalContext.Properties["DataPath"] = dataPath;
        if (File.Exists(file))
            XmlConfigurator.Configure(LogManager.GetRepository(typeof(LogSetup).Assembly), new FileInfo(file));
        else
            EngineLog.Write(LogKind.Warning, $"There are no log files: {file} is missing.");
    }
}
