#pragma once

#include "engine/drawing/Text.hpp"
#include "features/eventbar/IEventBarService.hpp"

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
    engine::Inject<IEventBarService> _eventBarService;
    BOOST_DESCRIBE_CLASS(EventInfoCurrencySetterMonoComponent, (), (), (), (_texts))
};

}
