/*
 * Offers authored actions members of many shapes: properties and methods, static and instance,
 * with plain results or results wrapped in Task, ValueTask or FrameTask. Most return fixed values,
 * so a test can compare what the action read with what is written here. The three numbered methods
 * take arguments of many types and pass them through Of and Write, so the log shows what arrived.
 */
using System.Runtime.CompilerServices;

namespace Trailvex.Client.UI;

/// <summary>
/// Sample members for testing authored actions, one for each kind that an action can call or read. The methods to invoke log their arguments.
/// </summary>
public partial class ToastController
{
    /// <summary>
    /// The task is already complete, so this tests unwrapping a result without any waiting.
    /// </summary>
    public Task<short> Test_Int16Task => Task.FromResult<short>(8383);
    public Task<object> Test_ObjectTask => Task.FromResult<object>(nameof(Test_ObjectTask));
    public ValueTask<decimal> Test_DecimalValueTask => new(1234567.89101112m);
    public FrameTask<int> Test_Int32FrameTask => FrameTask<int>.FromResult(2222);
    public FrameTask<object> Test_ObjectFrameTask => FrameTask<object>.FromResult(nameof(Test_ObjectFrameTask));
    public string Test_String => nameof(Test_String);
    /// <summary>
    /// Each read starts a new call, whose result comes after the delay in Test_MarchOrFebruary.
    /// AsTask converts the ValueTask to the Task that this property offers.
    /// </summary>
    public Task<Month> Test_FebruaryTask => Test_MarchOrFebruary(march: false).AsTask();
    public Month Test_May => Month.May;

    public ValueTask<string> Test_StringValueTask() => new(nameof(Test_StringValueTask));
    public bool Test_True() => true;
    public bool Test_False() => false;
    public Month Test_April() => Month.April;

    public async FrameTask<Month> Test_January()
    {
        // The delay makes the result arrive late, so a caller has to await it to get the month.
        await FrameTask.Delay(1000);
        return Month.January;
    }

    public async ValueTask<Month> Test_MarchOrFebruary(bool march)
    {
        await FrameTask.Delay(500);
        return march ? Month.March : Month.February;
    }

    /// <summary>
    /// Returns 100 after logging, so an action can be tested for both its arguments and its result.
    /// </summary>
    public async FrameTask<int> Test_First_MethodToInvoke_Returns_100(
        short int16,
        ushort uint16,
        long int64,
        float single,
        decimal money,
        string? text,
        string? otherText,
        bool flag,
        Month month,
        GenericThreeButtonModalBehaviour.VisibleButtons buttons,
        PVCHelper? controller)
    {
        await FrameTask.Delay(100);
        (text, otherText) = (Shown(text), Shown(otherText));
        // The controller's name is passed explicitly, because the captured text would be the whole
        // expression with its member access.
        Write("TEST METHOD 1:", $"{Of(int16)}{Of(uint16)}{Of(int64)}{Of(single)}{Of(money)}{Of(text)}{Of(otherText)}{Of(flag)}{Of(month)}"
            + $"{Of(buttons)}{Of(controller?.Name, nameof(controller))}");
        await FrameTask.NextFrame();
        return 100;

        // Makes null and empty text tell apart in the log, where both would otherwise print as
        // nothing.
        static string Shown(string? given) => given switch { null => "<NULL>", "" => "<EMPTY>", _ => given };
    }

    public async FrameTask Test_Second_AsyncMethodToInvoke(
        sbyte int8, byte uint8, int int32, uint uint32, ulong uint64, float single, string? text, bool flag, Month month, object? anything)
    {
        await FrameTask.Delay(100);
        // Text isn't replaced here as in the first method, so null and empty both leave a blank
        // after the name.
        Write("TEST METHOD 2:", $"{Of(int8)}{Of(uint8)}{Of(int32)}{Of(uint32)}{Of(uint64)}{Of(single)}{Of(text)}{Of(flag)}{Of(month)}{Of(anything)}");
        await FrameTask.NextFrame();
    }

    public static void TestStatic_Third_MethodToInvoke(int int32, float single, string? text, bool flag, Month month) =>
        Write("TEST METHOD 3:", $"{Of(int32)}{Of(single)}{Of(text)}{Of(flag)}{Of(month)}");

    private static void Write(string method, string given) => log.Info(method + given);

    /// <summary>
    /// The compiler fills name with the argument's source text, so Of(int16) with a value of 5 adds
    /// a new line, a tab and "=&gt; int16 5".
    /// </summary>
    private static string Of<T>(T value, [CallerArgumentExpression(nameof(value))] string name = "") => $"\n\t=> {name} {value}";

    /// <summary>
    /// Numbered from 0, so May has the value 4.
    /// </summary>
    public enum Month { January, February, March, April, May, June, July, August, September, October, November, December }
}
