using log4net;
using log4net.Appender;
using log4net.Core;
using log4net.Repository.Hierarchy;

namespace Trailvex.Engine;

/// <summary>Hands the entries of all loggers to <see cref="EngineLog"/>, whatever the configuration says.</summary>
internal sealed class EngineLogAppender : AppenderSkeleton
{
    public static void Attach()
    {
        var loggers = (Hierarchy)LogManager.GetRepository(typeof(EngineLogAppender).Assembly);
        AddTo(loggers);
        // Reading a configuration closes and removes the appenders that it does not name.
        loggers.ConfigurationChanged += (_, _) => AddTo(loggers);
        loggers.ConfigurationReset += (_, _) => AddTo(loggers);

        static void AddTo(Hierarchy all)
        {
            if (all.Root.GetAppender(nameof(EngineLogAppender)) != null)
                return;
            all.Root.AddAppender(new EngineLogAppender { Name = nameof(EngineLogAppender) });
            all.Configured = true;
        }
    }

    protected override void Append(LoggingEvent entry)
    {
        var error = entry.ExceptionObject;
        var text = error == null ? entry.RenderedMessage : $"{entry.RenderedMessage}\n{error.GetType().Name}: {error.Message}";
        var kind = entry.Level >= Level.Error ? LogKind.Error : entry.Level >= Level.Warn ? LogKind.Warning : LogKind.Log;
        EngineLog.Tell(text ?? "", error?.ToString() ?? "", kind);
    }
}
