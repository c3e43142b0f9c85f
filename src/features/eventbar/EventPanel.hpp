#pragma once

#include "engine/drawing/Text.hpp"
#include "features/blackjack/MultiplierUIPanelConfiguration.hpp"
#include "features/eventbar/EventBarWarmupEntity.hpp"
#include "features/handevents/IEventBarRewardsService.hpp"
#include "features/handevents/IEventBarService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::EventBar {

// What hands with 1, 2 and 3 heart cards bring, before the bet.
class EventInfoCurrencySetterMonoComponent final : public engine::Component {
public:
    void OnStarted() override {
        for (std::size_t index = 0; index < _texts.size(); ++index)
            _texts[index]->SetText(
                std::to_string(_eventBarService->ResolveHearthPointsCountToAdd(int(index) + 1)));
    }

private:
    std::vector<engine::Ref<engine::Text>> _texts;
    engine::Inject<HandEvents::IEventBarService> _eventBarService;
    BOOST_DESCRIBE_CLASS(EventInfoCurrencySetterMonoComponent, (), (), (), (_texts))
};

// The bet, which multiplies them.
class DeckMultiplierViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Ref<engine::Image> _badge;
    engine::Ref<engine::Text> _text;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    BOOST_DESCRIBE_CLASS(DeckMultiplierViewMonoComponent, (), (), (), (_badge, _text))
};

// The event's currency.
class EventBarIconSetterUiMonoComponent final : public engine::Component {
public:
    void OnStarted() override { _image->SetSprite(_warmup->EventConfig().MiniIconSprite); }

private:
    engine::Ref<engine::Image> _image;
    engine::Inject<EventBarWarmupEntity> _warmup;
    BOOST_DESCRIBE_CLASS(EventBarIconSetterUiMonoComponent, (), (), (), (_image))
};

class EventPanel final : public Ui::PanelBase {
public:
    engine::Ref<Rewards::RewardViewMonoComponent> FinalReward;

private:
    BOOST_DESCRIBE_CLASS(EventPanel, (), (FinalReward), (), ())
};

// Promises the ladder's last reward. The bar fills itself.
class EventPanelPresenter final : public Ui::PanelPresenter<EventPanel> {
public:
    engine::Task<> Initialize() override;

private:
    engine::Inject<HandEvents::IEventBarRewardsService> _eventBarRewardsService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
};

}
