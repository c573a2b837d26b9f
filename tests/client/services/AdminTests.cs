/*
 * Checks when an admin action may run, which shortcuts pass validation, which key presses count,
 * and how typed values reach actions. The first two tests judge actions built on the spot; the
 * other two drive AdminController.Instance through the host of a RunGame, which is made anew for
 * each test. OnKey builds actions that leave a log line when they run, and the key press test
 * reads that log.
 */
using Trailvex.Client.Services;

namespace Trailvex.Client.Tests;

public sealed class AdminTests : IDisposable
{
    private readonly RunGame game = new();

    public void Dispose() => game.Dispose();

    /// <param name="conditions">One character each: passes, fails, has no target, or throws.</param>
    [Theory]
    [InlineData(AdminAction.Operation.All, "", true, "")]
    [InlineData(AdminAction.Operation.All, "__", true, "")]
    [InlineData(AdminAction.Operation.All, "+--", false, "1")]
    [InlineData(AdminAction.Operation.Any, "__", false, "")]
    [InlineData(AdminAction.Operation.Any, "--_", false, "1")]
    [InlineData(AdminAction.Operation.Any, "+!", true, "")]
    [InlineData(AdminAction.Operation.Any, "-!", false, "")]
    [InlineData((AdminAction.Operation)7, "+", false, "")]
    public void Conditions_decide_whether_an_action_may_run(AdminAction.Operation operation, string conditions, bool mayRun, string reason)
    {
        // The failure reason is the condition's index, so the expected text tells which condition
        // supplied it. For All, "+--" gives "1", the first failure; for Any, "--_" also gives "1",
        // there the last condition whose test failed.
        var action = new AdminAction
        {
            Operator = operation,
            Conditions = [.. conditions.Select((kind, index) => new AdminAction.Condition { Test = TestOf(kind), FailureReason = $"{index}" })],
        };

        Assert.Equal((mayRun, reason), (action.Evaluate(out var given), given));

        // The exception comes only when Evaluate calls the test. For "-!" the expected reason is
        // empty, although condition 0 has already failed.
        static Func<bool>? TestOf(char kind) => kind == '_' ? null : () => kind == '!' ? throw new InvalidOperationException() : kind == '+';
    }

    [Theory]
    [InlineData(KeyCode.A, KeyCode.B, "")]
    [InlineData(KeyCode.A, KeyCode.A, "The following actions have duplicated key codes! \nfirst, second")]
    [InlineData(KeyCode.A, KeyCode.None, "KeyCode.<b>None</b> is not a valid key code on 'second'")]
    public void Each_shortcut_needs_a_key_of_its_own(KeyCode first, KeyCode second, string error)
    {
        var isValid = AdminController.ValidateActions([OnKey("first", first), new() { Name = "unbound" }, OnKey("second", second)], out var message);

        Assert.Equal((error.Length == 0, error), (isValid, message));
    }

    [Fact]
    public void The_last_action_owns_a_key_which_works_only_with_a_console_and_not_while_typing()
    {
        // K is pressed three times: with the console off, with it on, and after typing into a
        // field. Just one log line is expected, from the later of the two actions that share the
        // key.
        AdminController.Instance.actions = [OnKey("first", KeyCode.K), OnKey("second", KeyCode.K)];
        game.Host.Key(KeyCode.K);
        Device.Console.Enabled = true;
        game.Host.Key(KeyCode.K);
        game.Host.Key(KeyCode.F1);
        game.Host.Type("Row/String", "k");
        game.Host.Key(KeyCode.K);

        Assert.Equal(["second was run"], game.Log.Where(line => line.EndsWith("was run")));
    }

    [Fact]
    public void A_typed_value_is_the_argument_of_an_action_and_is_stored_also_after_a_restart()
    {
        Device.Console.Enabled = true;
        game.Host.Step();
        game.Host.Run(AdminController.Instance.Dispose());
        game.Host.Step();
        Device.Prefs.Set("Old", 1);

        game.Host.Key(KeyCode.F1);
        game.Host.Type("Row/String", "Old");
        game.Host.Key(KeyCode.Enter);
        // The action is called without an argument, so the key to delete has to come from the text
        // typed above.
        AdminController.Instance.actions.Single(action => action.Name == "Delete key").Do();

        Assert.False(Device.Prefs.HasKey("Old"));
        Assert.Equal("Old", Device.Prefs.GetString("DevMenu_String"));
        // Rows left over from before the disposal would make this text appear twice.
        Assert.Single(game.Host.Texts().Split('\n'), "Skip seconds (float)");
    }

    private static AdminAction OnKey(string name, KeyCode key)
    {
        var action = new AdminAction { Name = name, InvokeViaKeyCode = true, Key = key };
        action.VoidAction.Bind(() => AdminController.Instance.Log($"{name} was run"));
        return action;
    }
}
