#pragma once

namespace Ui {

// The game mode that may not want to be interrupted by a window.
class IPanelTapGuard {
public:
    virtual ~IPanelTapGuard() = default;
    // Asked for each tap that would open a window; a refused one may have another effect.
    virtual bool LetsPanelsOpen() = 0;
};

}
