using Trailvex.Client.Datastore;
using Trailvex.Client.Utility;

namespace Trailvex.Client.UI;

/// <summary>A slider for a number of any range, which the data store can keep.</summary>
public class NumericValueInputSlider : Component
{
    internal Slider slider = null!;
    internal float minimumValue;
    internal float maximumValue = 1;

    /// <summary>Rounds down to steps of <see cref="incrementSize"/>.</summary>
    internal bool incrementalInputValue;
    internal float incrementSize;

    internal bool useDataStoreToSyncSliderValue;
    internal string dataStoreValuePath = "";

    public float CurrentValue { get; set; }
    public float MinimumValue => minimumValue;
    public float MaximumValue => maximumValue;

    public static float Remap(float oldValue, float oldMin, float oldMax, float newMin, float newMax) => oldValue.Remap(oldMin, oldMax, newMin, newMax);

    /// <summary>For the slider's change of value.</summary>
    public void OnDrag(float value)
    {
        CurrentValue = Remap(value, slider.Min, slider.Max, minimumValue, maximumValue);
        if (incrementalInputValue && incrementSize != 0)
            CurrentValue = incrementSize * MathF.Floor(CurrentValue / incrementSize);
        if (useDataStoreToSyncSliderValue)
            DataStore.Set(dataStoreValuePath, CurrentValue);
    }

    /// <summary>A slider that the player holds stays where it is. Nobody holds one while input is locked.</summary>
    public void UpdateSliderValueFromDataStore(float value)
    {
        // While input is locked the event system exists but is disabled, and so is not the current one.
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
