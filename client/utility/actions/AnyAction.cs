using System.Reflection;

namespace Trailvex.Client.Utility;

/// <summary>A step that content or a layout wires up without code: calls a method, sets a field or writes to the log.</summary>
public class AnyAction : AnyActionBase
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AnyAction));

    public TargetType actionTargetType;
    public LogLevel actionLogLevel;
    public string? actionLogStringFormat;
    public ErrorHandlingMode errorHandlingMode;

    /// <summary>Run after a method, each with the method's result.</summary>
    public List<AnyAction> onSuccessActions = [];

    /// <summary>Run after a failure in the mode <see cref="ErrorHandlingMode.ErrorCallback"/>, each with the failure.</summary>
    public List<AnyAction> onErrorActions = [];

    public enum TargetType
    {
        Default = 0,
        Logging = 1,
    }

    public enum LogLevel
    {
        Debug = 0,
        Info = 1,
        Warning = 2,
        Error = 3,
        Fatal = 4,
    }

    public enum ErrorHandlingMode
    {
        Throw = 0,
        LogAndIgnore = 1,
        ErrorCallback = 2,
    }

    public FrameTask ExecuteActionAsync() => actionTargetType == TargetType.Logging ? DoLoggingAsync() : ExecuteActionAsync(null);

    /// <summary>Also called on the actions that follow another one: these never log.</summary>
    /// <param name="provided">Passed to the parameters that ask for it.</param>
    public async FrameTask ExecuteActionAsync(object? provided)
    {
        var member = MemberToInvoke
            ?? throw new TargetInvocationException(
                $"{nameof(ExecuteActionAsync)} cannot execute member named {nameOfMemberToInvoke} because the member was not found or was invalid.",
                null);
        var target = TargetOf(member);
        try
        {
            var args = await ResolveActionParametersAsync(provided);
            if (member is FieldInfo field)
            {
                field.SetValue(target, args.FirstOrDefault());
                return;
            }

            var result = await InvokeAsync(member, target, args);
            foreach (var action in onSuccessActions)
                await action.ExecuteActionAsync(result);
        }
        catch (Exception e) when (errorHandlingMode != ErrorHandlingMode.Throw)
        {
            if (errorHandlingMode == ErrorHandlingMode.LogAndIgnore)
            {
                log.Error($"An error occurred while trying to execute this action: {e.Message}", e);
                return;
            }

            foreach (var action in onErrorActions)
                await action.ExecuteActionAsync(e);
        }
    }

    public FrameTask DoLoggingAsync()
    {
        actionLogStringFormat ??= "";
        Action<object> write = actionLogLevel switch
        {
            LogLevel.Info => log.Info,
            LogLevel.Warning => log.Warn,
            LogLevel.Error => log.Error,
            LogLevel.Fatal => log.Fatal,
            _ => log.Debug,
        };
        write(actionLogStringFormat);
        return FrameTask.CompletedTask;
    }
}
