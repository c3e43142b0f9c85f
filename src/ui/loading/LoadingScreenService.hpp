#pragma once

#include "presentation/sounds/ISoundsService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/covers/LoadingScreen.hpp"
#include "ui/loading/BlackScreenPanel.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Ui {

class LoadingScreenService final : public engine::Object, public ILoadingScreen {
public:
    engine::Task<std::shared_ptr<void>> Cover() override;
    engine::Task<> FastShow() override;
    engine::Task<> FastHide() override;
    void Init(LoadingScreen& loadingScreen) override { _loadingScreen = loadingScreen; }

private:
    // Opens the lock, and closes it again when the cover went away while it was being opened.
    engine::Task<> LockInput();

    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<IPanelService> _panelService;
    engine::Ref<LoadingScreen> _loadingScreen;
    engine::Ref<PanelBase> _lock; // only its own
    bool _isCovering = false;
};

}
