#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"

namespace Features::Progression {

// The tab of one day.
class AchievementsDayMonoComponent final : public engine::Component {
public:
    engine::Event<>& Tapped() { return _openDayButton->Clicked; }

    void SetDay(int day) {
        for (const auto& text : _numbers)
            text->SetText(std::to_string(day));
    }
    void SetSelected(bool isSelected) {
        if (isSelected && !_selected->IsActiveItself())
            ScaleTo(_selected->GetTransform(), 1, 0.2).SetFrom({1, 0.8f, 1}).SetEase(engine::Ease::OutBack);
        _selected->SetActive(isSelected);
        _unselected->SetActive(!isSelected);
    }
    void SetOpened(bool isOpened) {
        for (const auto& lock : _locks)
            lock->SetActive(!isOpened);
        for (const auto& title : _titles)
            title->SetActive(isOpened);
    }
    void SetNotificationsCount(int count) {
        _badge->SetActive(count > 0);
        _badgeText->SetText(std::to_string(count));
    }

private:
    engine::Ref<engine::Button> _openDayButton;
    std::vector<engine::Ref<engine::Text>> _numbers;
    engine::Ref<engine::SceneObject> _selected, _unselected, _badge;
    std::vector<engine::Ref<engine::SceneObject>> _locks, _titles; // of both looks
    engine::Ref<engine::Text> _badgeText;

    BOOST_DESCRIBE_CLASS(AchievementsDayMonoComponent, (), (), (),
                         (_openDayButton, _numbers, _selected, _unselected, _locks, _titles, _badge,
                          _badgeText))
};

}
