#include "tools/debug/DebugSectionView.hpp"

#include <algorithm>

namespace Tools {

namespace {

bool Contains(std::string_view text, std::string_view part) {
    const auto toLower = [](unsigned char letter) { return std::tolower(letter); };
    return part.empty() || !std::ranges::search(text, part, {}, toLower, toLower).empty();
}

// All stay when none fits: what was found beside them may need them.
template <class View>
bool ShowFitting(const std::vector<engine::Ref<View>>& views, std::string_view text) {
    const auto fits = [text](const engine::Ref<View>& view) { return Contains(view->Label(), text); };
    const bool isAnyFound = std::ranges::any_of(views, fits);
    for (const auto& view : views)
        view->Holder().SetActive(!isAnyFound || fits(view));
    return isAnyFound;
}

}

void DebugSectionView::Show(const DebugSection& section, const Run& run) {
    _title->SetText(section.Title);
    for (const DebugInput& input : section.Inputs) {
        _inputs.emplace_back(_input.Instantiate<DebugInputView>(*_inputsRoot));
        _inputs.back()->Show(input);
    }
    for (const DebugAction& action : section.Actions) {
        _actions.emplace_back(_action.Instantiate<DebugButton>(*_actionsRoot));
        _actions.back()->Show(
            action.Label, [this, action, run] { run(action, Values()); }, action.IsOn);
    }
    _inputsRoot->SetActive(!_inputs.empty());
}

void DebugSectionView::Search(std::string_view text) {
    if (Contains(_title->GetText(), text))
        text = {};
    const bool hasInput = ShowFitting(_inputs, text), hasAction = ShowFitting(_actions, text);
    Holder().SetActive(hasInput || hasAction);
}

void DebugSectionView::Refresh() {
    for (const auto& action : _actions)
        action->Refresh();
}

DebugValues DebugSectionView::Values() const {
    DebugValues values;
    for (const auto& input : _inputs)
        values.push_back(input->Value());
    return values;
}

}
