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
        var appender = new EngineLogAppender { Name = nameof(EngineLogAppender) };
        AddTo(loggers);
        // Reading a configuration removes the appenders that it does not name.
        loggers.ConfigurationChanged += (_, _) => AddTo(loggers);

        void AddTo(Hierarchy all)
        {
            if (all.Root.GetAppender(appender.Name) != null)
                return;
            all.Root.AddAppender(appender);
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
