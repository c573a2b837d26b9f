/*
 * Ties the console's variables to the device preferences and puts the admin actions into the
 * console. Current builds the set of variables at first use with the stored values, and the change
 * handlers write later values back under the same keys. The set lives in one static field and
 * belongs to the console it was made for, so another console gets a new set. RegisterVariables
 * goes through Current and may build the set, while UnregisterVariables only touches a set that
 * exists.
 */
namespace Trailvex.Client.Services;

/// <summary>The console's four variables, whose values are the arguments of admin actions and are kept in the device preferences.</summary>
public static class DevMenuHelper
{
    private static readonly ILog log = LogManager.GetLogger(nameof(DevMenuHelper));

    private static Variables? variables;

    public static ConsoleVariable<bool> Boolean => Current.Boolean;
    public static ConsoleVariable<float> Float => Current.Float;
    public static ConsoleVariable<int> Int => Current.Int;
    public static ConsoleVariable<string> String => Current.String;

    /// <summary>Created at the first use of each console: a name can be added to it only once.</summary>
    private static Variables Current
    {
        get
        {
            if (variables?.Console == Device.Console)
                return variables;

            var (console, prefs) = (Device.Console, Device.Prefs);
            // The preferences hold the boolean as a number, as BoolChanged writes it: 1 reads as
            // true and any other number as false.
            variables = new(
                console,
                console.AddVariable(nameof(Boolean), prefs.GetInt(KeyOf(nameof(Boolean))) == 1),
                console.AddVariable(nameof(Float), prefs.GetFloat(KeyOf(nameof(Float)))),
                console.AddVariable(nameof(Int), prefs.GetInt(KeyOf(nameof(Int)))),
                console.AddVariable(nameof(String), prefs.GetString(KeyOf(nameof(String))) ?? ""));
            // The field must be assigned before this call. RegisterVariables asks for Current
            // again, which returns at once only because the new set is already in place; otherwise
            // the two would call each other without end.
            RegisterVariables();
            return variables;
        }
    }

    /// <summary>Shows the variables in the console and stores their changes from now on.</summary>
    public static void RegisterVariables()
    {
        var current = Current;
        // Removing first keeps one listener for each variable however often this runs. On first
        // use it runs twice: once inside Current and once for the outer call.
        UnregisterVariables();
        current.Boolean.Changed += BoolChanged;
        current.Float.Changed += FloatChanged;
        current.Int.Changed += IntChanged;
        current.String.Changed += StringChanged;
    }

    public static void UnregisterVariables()
    {
        variables?.Boolean.Changed -= BoolChanged;
        variables?.Float.Changed -= FloatChanged;
        variables?.Int.Changed -= IntChanged;
        variables?.String.Changed -= StringChanged;
    }

    /// <param name="target">The owner of the entries, for <see cref="UnregisterActions"/>.</param>
    /// <param name="headerFormat">The format of a header's entry; {0} is its name.</param>
    public static void RegisterActions(object target, string headerFormat, IEnumerable<AdminAction> actions)
    {
        foreach (var action in actions)
        {
            // With the format "-- {0} --", a header named Cheats appears as "-- Cheats --". Other
            // types keep their FoldoutName and never meet the format.
            var name = action.Type == AdminAction.VarType.Header ? FormatHeader(headerFormat, action.Name) : action.FoldoutName;
            Device.Console.AddAction(target, name, action.Do);
        }
    }

    public static void UnregisterActions(object target) => Device.Console.RemoveActions(target);

    private static string FormatHeader(string headerFormat, string name)
    {
        try
        {
            return string.Format(headerFormat, name);
        }
        catch (FormatException e)
        {
            // A format such as "{1}" ends here, as only one argument is given. The header then
            // gets an empty name, and the actions after it are still registered.
            log.Error($"Cannot display header with string {headerFormat}. Not a valid format string!", e);
            return "";
        }
    }

    /// <summary>
    /// The property's name is part of the stored key, for example DevMenu_Int. Renaming a property
    /// therefore leaves its stored value behind under the old key.
    /// </summary>
    private static string KeyOf(string variable) => $"DevMenu_{variable}";

    private static void BoolChanged(bool value) => Device.Prefs.Set(KeyOf(nameof(Boolean)), value ? 1 : 0);
    private static void FloatChanged(float value) => Device.Prefs.Set(KeyOf(nameof(Float)), value);
    private static void IntChanged(int value) => Device.Prefs.Set(KeyOf(nameof(Int)), value);
    private static void StringChanged(string value) => Device.Prefs.Set(KeyOf(nameof(String)), value);

    private sealed record Variables(
        IConsole Console, ConsoleVariable<bool> Boolean, ConsoleVariable<float> Float, ConsoleVariable<int> Int, ConsoleVariable<string> String);
}
