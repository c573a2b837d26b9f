namespace RaduruvUvava.NativeStepTracking;

/// <summary>Talks to the native step-counting plugin. Without one, every call does nothing.</summary>
public static class NativeStepTrackingService
{
    public const string QUALIFIED_CLASS_NAME = "com.raduruvuvava.steptracking.StepCounterPlugin";

    private static bool initialized;
    private static NativeObject? stepCounterPlugin;
    private static bool isListeningToStepCounter;

    /// <summary>Finds the plugin. Only the first call tries.</summary>
    public static void Initialize()
    {
        if (initialized)
            return;

        initialized = true;
        stepCounterPlugin = NativeObject.CallStatic<NativeObject>(QUALIFIED_CLASS_NAME, "getInstance");
    }

    public static void StartListening()
    {
        isListeningToStepCounter = true;
        stepCounterPlugin?.Call<object>(
            "startListening", nameof(NativeStepTrackingController), nameof(NativeStepTrackingController.OnStepCountReceivedHandler));
    }

    public static void StopListening()
    {
        isListeningToStepCounter = false;
        stepCounterPlugin?.Call<object>("stopListening");
    }

    /// <summary>Releases the plugin for the rest of the program.</summary>
    public static void Dispose()
    {
        if (isListeningToStepCounter)
            StopListening();
        stepCounterPlugin?.Call<object>("stopListening");
        stepCounterPlugin = null;
    }

    /// <summary>Resets the state left by an earlier game in the same process.</summary>
    internal static void Reset()
    {
        initialized = false;
        stepCounterPlugin = null;
        isListeningToStepCounter = false;
    }
}
