/*
 * Binds the audio settings view to its controller base and adds no behaviour.
 */
using Trailvex.Client.UI;

namespace Trailvex.Client.Screens;

public class AudioSettingsPVC : KelvadiPVCBehaviour<AudioSettingsPV>;
