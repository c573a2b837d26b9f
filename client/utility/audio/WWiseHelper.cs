/*
 * Sends events, switches, states and RTPC values to SoundEngine once IsThere has confirmed the
 * asset; a missing one is logged as an error and nothing is sent. Calls that concern an object use
 * the override if it exists, and otherwise the shared object found by tag. PostRTPCSubtract runs
 * through PostRTPCAdd into PostRTPC, so one range check covers all three. Separately,
 * GetOrCreateRuntimeAudioObject turns a name into an object by cache, then scene search, then
 * creation under a common parent. The cache and both shared objects are static, so Exists is
 * checked before they are reused.
 */
using System.Diagnostics.CodeAnalysis;
using Trailvex.Client.Run;

namespace Trailvex.Client.Utility;

/// <summary>The game's entry point to the sound engine.</summary>
public static class WWiseHelper
{
    internal const string GlobalObjectTag = "WwiseGlobal";
    private const float HighestRtpcValue = 10000;

    private static readonly ILog log = LogManager.GetLogger(nameof(WWiseHelper));
    /// <summary>
    /// Keyed by the variable's name. Entries are not removed; one whose object no longer exists
    /// counts as a miss, and the next successful search overwrites it.
    /// </summary>
    private static readonly Dictionary<string, SceneObject> runtimeAudioObjects = [];

    private static SceneObject? globalObject;
    private static RectTransform? runtimeAudioParent;

    /// <summary>Where sounds are posted that have no object of their own.</summary>
    public static SceneObject? WWiseObject => globalObject.Exists() ? globalObject : globalObject = SceneObject.FindByTag(GlobalObjectTag);

    /// <summary>Without a callback, the sound's markers go to the current run's graphs.</summary>
    public static void PostEvent(
        SoundEvent? eventToPost,
        Action<object?, SoundCallbacks, SoundCallbackInfo>? callback,
        SoundCallbacks callbackType,
        SceneObject? objectOverride = null)
    {
        // The fallback callback is read at the moment of posting, so a sound stays tied to the run
        // that was current then. Without a run, null is passed on.
        if (IsThere(eventToPost, "event"))
            SoundEngine.Post(eventToPost, ObjectFor(objectOverride), callbackType, callback ?? CurrentMissionsCallback);
    }

    public static void PostEventWithoutCallback(SoundEvent? eventToPost, SceneObject? objectOverride = null)
    {
        if (IsThere(eventToPost, "event"))
            SoundEngine.Post(eventToPost, ObjectFor(objectOverride));
    }

    public static void PostSwitch(SoundSwitch? swToPost, SceneObject? objectOverride = null)
    {
        if (IsThere(swToPost, "switch"))
            SoundEngine.SetSwitch(swToPost, ObjectFor(objectOverride));
    }

    public static void PostState(SoundState? stateToPost)
    {
        if (IsThere(stateToPost, "state"))
            SoundEngine.SetState(stateToPost);
    }

    public static void PostRTPC(SoundRtpc? rtpcToPost, float value, SceneObject? objectOverride = null)
    {
        if (!IsThere(rtpcToPost, "RTPC"))
            return;

        // The limits themselves pass unchanged. A value of 12500 is logged and then sent as 10000,
        // so the sound still reacts instead of keeping its former value.
        if (value is > HighestRtpcValue or < -HighestRtpcValue)
        {
            log.Error(
                $"Invalid WWise RTPC Value: {value}\nCannot accurately post RTPC! WWise limits RTPCs values to 10,000. "
                + "Please restructure your data so the value > 10000 || value < -10000. Clamping and posting!");
            value = Math.Clamp(value, -HighestRtpcValue, HighestRtpcValue);
        }

        SoundEngine.SetRtpc(rtpcToPost, value, ObjectFor(objectOverride));
    }

    public static void PostRTPCAdd(SoundRtpc? rtpcToPost, float valueToAdd, SceneObject? objectOverride = null)
    {
        // The asset is checked here as well, because GetRtpc needs it before PostRTPC makes its
        // own check. The value is read from the same object that is written to: with 9990 held and
        // 20 added, 10010 goes to PostRTPC and is clamped to 10000.
        if (IsThere(rtpcToPost, "RTPC"))
            PostRTPC(rtpcToPost, SoundEngine.GetRtpc(rtpcToPost, ObjectFor(objectOverride)) + valueToAdd, objectOverride);
    }

    public static void PostRTPCSubtract(SoundRtpc? rtpcToPost, float valueToSubtract, SceneObject? objectOverride = null) =>
        PostRTPCAdd(rtpcToPost, -valueToSubtract, objectOverride);

    /// <summary>The object on which a run's graph posts the sounds of this name.</summary>
    public static SceneObject GetOrCreateRuntimeAudioObject(StringVariable variable)
    {
        var key = variable.Name;
        if (GetCachedValue(key, out var known))
            return known;

        log.InfoFormat("No cached value stored in key {0}... Using Find. This is performance impactful.", key);
        if (SceneObject.Find(key) is { } found)
        {
            SetOrUpdateCachedValue(key, found);
            log.DebugFormat("Found object: {0}", key);
            return found;
        }

        log.WarnFormat("Could not find object named: {0}", key);
        if (!runtimeAudioParent.Exists())
            runtimeAudioParent = new SceneObject("RuntimeAudioObjects").Transform;
        // A child made by an earlier call is reused, so repeated requests don't pile up objects of
        // one name under the parent. The result isn't cached here; that happens once
        // SceneObject.Find finds the name.
        return runtimeAudioParent.Find(key)?.SceneObject ?? new SceneObject(key, runtimeAudioParent);
    }

    /// <summary>
    /// On false, foundObject can still hold an object that no longer exists, so callers must go by
    /// the result and not by a null test.
    /// </summary>
    public static bool GetCachedValue(string key, [NotNullWhen(true)] out SceneObject? foundObject) =>
        runtimeAudioObjects.TryGetValue(key, out foundObject) && foundObject.Exists();

    public static void SetOrUpdateCachedValue(string key, SceneObject value)
    {
        if (runtimeAudioObjects.GetValueOrDefault(key) == value)
        {
            log.DebugFormat("{0}: KVP was already set: ({1}, {2})", nameof(SetOrUpdateCachedValue), key, value.Name);
            return;
        }

        log.InfoFormat(" {0}: KVP set to: ({1}, {2})", nameof(SetOrUpdateCachedValue), key, value.Name);
        runtimeAudioObjects[key] = value;
    }

    private static Action<object?, SoundCallbacks, SoundCallbackInfo>? CurrentMissionsCallback =>
        ActiveRunController.Instance.CurrentRun?.Definition is { } mission ? mission.WwiseEvent : null;

    /// <summary>
    /// An override that no longer exists is treated like none. Without a usable override, an object
    /// tagged GlobalObjectTag has to be in the scene.
    /// </summary>
    private static SceneObject ObjectFor(SceneObject? objectOverride) => objectOverride.Exists() ? objectOverride : WWiseObject!;

    private static bool IsThere([NotNullWhen(true)] Asset? sound, string kind)
    {
        if (sound.Exists())
            return true;

        log.Error($"Trying to post a null {kind}!");
        return false;
    }
}
