using Trailvex.Client.Datastore;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>Maps a slider to a numeric range, optionally synchronised with a data store path.</summary>
public class NumericValueInputSlider : Component
{
    internal Slider slider = null!;
    internal float minimumValue;
    internal float maximumValue = 1;

    /// <summary>Whether the value is rounded down to a multiple of <see cref="incrementSize"/>.</summary>
    internal bool incrementalInputValue;
    internal float incrementSize;

    internal bool useDataStoreToSyncSliderValue;
    internal string dataStoreValuePath = "";

    public float CurrentValue { get; set; }
    public float MinimumValue => minimumValue;
    public float MaximumValue => maximumValue;

    public static float Remap(float oldValue, float oldMin, float oldMax, float newMin, float newMax) => oldValue.Remap(oldMin, oldMax, newMin, newMax);

    /// <summary>Handler for the slider's value-changed event.</summary>
    public void OnDrag(float value)
    {
        CurrentValue = Remap(value, slider.Min, slider.Max, minimumValue, maximumValue);
        if (incrementalInputValue && incrementSize != 0)
            CurrentValue = incrementSize * MathF.Floor(CurrentValue / incrementSize);
        if (useDataStoreToSyncSliderValue)
            DataStore.Set(dataStoreValuePath, CurrentValue);
    }

    /// <summary>Moves the slider to the value, unless the slider is the selected control.</summary>
    public void UpdateSliderValueFromDataStore(float value)
    {
        // While input is locked the event system is disabled, so EventSystem.Current is null.
        if ((EventSystem.Current ?? SceneObject.FindAny<EventSystem>()) is { } events && events.Selected != slider.SceneObject)
            slider.SetValueWithoutNotify(Remap(value, minimumValue, maximumValue, slider.Min, slider.Max));
    }

    protected override void Awake() => slider ??= GetComponent<Slider>()!;

    protected override void OnEnable()
    {
        if (!useDataStoreToSyncSliderValue)
            return;
        DataStore.AddListener<float>(dataStoreValuePath, UpdateSliderValueFromDataStore, init: true);
    }

    protected override void OnDisable()
    {
        if (useDataStoreToSyncSliderValue)
            DataStore.RemoveListener<float>(dataStoreValuePath, UpdateSliderValueFromDataStore);
    }
}
