#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Text.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Hunt {

// A sum of coins that counts up. A new count takes the place of the one that runs.
class DuckHuntRewardMonoComponent final : public engine::Component {
public:
    void SetMoney(std::int64_t value) {
        _text->SetText(Foundation::TextToLettersConverter::FormatWithSpace(value));
    }
    engine::Task<> ChangeRewardTextAnimated(std::int64_t from, std::int64_t to) {
        _count.Kill();
        if (from == to)
            return {};
        _count = engine::CountTo(from, to, _moneyIncrementationTime, [this](std::int64_t value) {
                     SetMoney(value);
                 }).LinkTo(*this);
        return _count.Wait();
    }

private:
    engine::Ref<engine::Text> _text;
    float _moneyIncrementationTime = 0.5f; // seconds
    engine::Tween _count;

    BOOST_DESCRIBE_CLASS(DuckHuntRewardMonoComponent, (), (), (), (_text, _moneyIncrementationTime))
};

}
