#pragma once

#include "boot/modes/GameModes.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/views/results/BlackJackAnimationsLoader.hpp"
#include "features/blackjack/views/results/BlackJackCardsTweenEffects.hpp"
#include "presentation/IGameModeStartEffect.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// A pair that opens a bonus mode: the table darkens, the cards cross, the mode's title comes, then the
// clouds.
class GameModeStartEffect final : public engine::Object, public Presentation::IGameModeStartEffect {
public:
    // Lives as long as the token, which outlives the hand.
    explicit GameModeStartEffect(engine::CancellationToken token) : _token(std::move(token)) {}

    // Ends when the loading screen covers the table; at once for a mode without an announcement.
    engine::Task<> RunAnimation(Rewards::GameModeType gameMode) override;

private:
    engine::Task<> Announce(Boot::GameMode mode);
    engine::Task<> ShowTitle(Boot::GameMode mode);
    void ShowGameModeStartEffect();
    engine::Task<> LoadingScreenShow(double secDelayBeforeScreenShow);

    engine::CancellationToken _token;
    engine::Task<> _cover; // the clouds, before which a title stays
    engine::Inject<BlackJackAnimationsLoader> _blackJackAnimationsLoader;
    engine::Inject<BlackJackCardsTweenEffects> _cardCrossTweenEffects;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
