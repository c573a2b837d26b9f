/*
 * Checks and requests permissions by name; PhonePermissions answers without a dialog if already
 * granted.
 */
namespace Trailvex.Engine;

public interface IPermissions
{
    bool Has(string name);
    FrameTask<bool> Request(string name);
    void OpenAppSettings();
}
