namespace Trailvex.Client;

public class AudioSettingsPVC : KelvadiPVCBehaviour<AudioSettingsPV>;
