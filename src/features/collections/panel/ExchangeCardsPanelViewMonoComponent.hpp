#pragma once

#include "features/collections/ExchangeCardsService.hpp"
#include "features/collections/panel/ExchangeButtonViewMonoComponent.hpp"
#include "features/collections/panel/SelectorCardsPanelViewMonoComponent.hpp"

namespace Features::Collections {

// Where spare cards become chests. It lies over the album.
class ExchangeCardsPanelViewMonoComponent final : public engine::Component {
public:
    // The album has other cards now.
    engine::Event<> Exchanged;

    void OnCreated() override;

private:
    void Initialize();
    void ShowLock(int index);
    void OpenSelector(int index);
    engine::Task<> Exchange(int index);

    engine::Ref<engine::Text> _countCardsCrown;
    std::vector<engine::Ref<ExchangeButtonViewMonoComponent>> _exchangeButtons;
    std::vector<engine::Ref<engine::Button>> _closeButtons;
    engine::TemplateHandle _selector;
    engine::Ref<SelectorCardsPanelViewMonoComponent> _openSelector;
    engine::Subscriptions _taps;
    std::map<int, engine::Subscription> _locks;
    engine::Inject<ExchangeCardsService> _exchangeCardsService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;

    BOOST_DESCRIBE_CLASS(ExchangeCardsPanelViewMonoComponent, (), (), (),
                         (_countCardsCrown, _exchangeButtons, _closeButtons, _selector))
};

}
