#pragma once

namespace Ui {

// The shields on the common bar.
class IShieldsView {
public:
    virtual ~IShieldsView() = default;
    virtual void UpdateShields() = 0;
    virtual void ForceUpdateShields() = 0;
};

}
