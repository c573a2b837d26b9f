using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

/// <summary>The sound of each kind of reward.</summary>
public class AudioEventRewardTypeDict : SerializedDictionary<AudioEventRewardType, SoundEvent?>;
