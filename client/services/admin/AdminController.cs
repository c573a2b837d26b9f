/*
 * Binds the authored admin actions to keys and to entries in the device console. Update does the
 * set-up on the first frame on which the console is enabled and polls the bound keys from then on,
 * so no key works before that frame. Dispose takes the console entries and the variables'
 * listeners away and lets a later Update set them up again. ValidateActions is a separate check of
 * the authored list, reached through Check.
 */
using Trailvex.Client.Host;

namespace Trailvex.Client.Services;

/// <summary>Offers the authored admin actions in the console and on keys. Without a console, as in a release build, it does nothing.</summary>
public partial class AdminController : GameController<AdminController>, IAlwaysUpdatableController, IDisposableController, IAuthoredCheck
{
    private static readonly ILog log = LogManager.GetLogger(nameof(AdminController));

    [Authored] internal List<AdminAction> actions = [];

    /// <summary>Actions meant for a release build; none has a console to offer them.</summary>
    public List<AdminAction> ProdActions = [];

    [Authored] private string headerFormat = "{0}";

    private readonly Dictionary<KeyCode, AdminAction> keyboardActions = [];
    private bool isConsoleSetUp;

    /// <summary>Checks that every key-invoked action has a key of its own.</summary>
    public static bool ValidateActions(List<AdminAction> values, out string errorMessage)
    {
        // A lookup gives an empty group for a key it lacks, so asking for KeyCode.None below needs
        // no test. A missing key is reported before duplicates: two actions on None land in both
        // results, but the message names the first as keyless.
        var byKey = values.Where(action => action.InvokeViaKeyCode).ToLookup(action => action.Key);
        var duplicates = byKey.Where(group => group.Count() > 1).SelectMany(group => group).Select(action => action.Name).ToList();
        if (byKey[KeyCode.None].FirstOrDefault() is { } keyless)
            errorMessage = $"KeyCode.<b>{keyless.Key}</b> is not a valid key code on '{keyless.Name}'";
        else if (duplicates.Count > 0)
            errorMessage = $"The following actions have duplicated key codes! \n{string.Join(", ", duplicates)}";
        else
            errorMessage = "";
        return errorMessage.Length == 0;
    }

    public IEnumerable<string> Check() => ValidateActions(actions, out var errorMessage) ? [] : [errorMessage];

    public void Update()
    {
        if (Device.Console.Enabled && !isConsoleSetUp)
            SetUpConsole();
        // Keys pressed while the player types belong to the text field. Without a current event
        // system the pattern doesn't match, and the keys stay active.
        if (keyboardActions.Count == 0 || EventSystem.Current is { IsTyping: true })
            return;

        foreach (var (key, action) in keyboardActions)
        {
            if (Input.KeyDown(key))
                action.Do();
        }
    }

    public FrameTask Dispose()
    {
        DevMenuHelper.UnregisterActions(this);
        DevMenuHelper.UnregisterVariables();
        isConsoleSetUp = false;
        return FrameTask.CompletedTask;
    }

    private void SetUpConsole()
    {
        foreach (var action in actions.Where(action => action.InvokeViaKeyCode))
            keyboardActions[action.Key] = action;
        DevMenuHelper.RegisterVariables();
        DevMenuHelper.RegisterActions(this, headerFormat, actions);
        isConsoleSetUp = true;
    }
}
