/*
 * Keeps the number of new notifications and declares the coroutine that takes in one piece of
 * attack news. The news panel's presenter sets the count back to zero when it has built its list.
 * CancelNotification() works through _hold, the cancellation source that belongs to the
 * notification on the screen.
 */
#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/config/Config.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"
#include "features/raids/news/BotsNewsFactoryConfig.hpp"
#include "features/raids/news/BotsNewsNotifierView.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IUIFactory.hpp"

namespace Features::Raids {

class BotsNewsNotifierService final : public engine::Object, public IBotsNewsNotifierService {
public:
    int CountNewNotifies() const override { return _countNewNotifies; }
    void SetCountNewNotifies(int count) override;
    engine::Task<> AddNews(BotsNewsData newsData) override;
    // Reaches just the work that was given a token of _hold; the count of new notifications stays
    // as it is.
    void CancelNotification() override { _hold.Cancel(); }

private:
    // On the counters above the table.
    void ShowLosses(BotsAttackType attackType);
    engine::Task<> PlayAnimation(engine::Ref<BotsNewsNotifierView> view,
                                 engine::Ref<engine::SceneObject> shadow);
    engine::Task<> ShakeCamEffectWithDelay(double seconds, engine::CancellationToken token);

    int _countNewNotifies = 0;
    engine::CancellationSource _hold; // of the notification on the screen
    engine::Config<BotsNewsFactoryConfig> _config;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
