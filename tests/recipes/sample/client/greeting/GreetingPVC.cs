using Trailvex.Client.UI;

namespace Trailvex.Client.Greeting;

public class GreetingPVC : KelvadiPVCBehaviour<GreetingPV>;
